/** The pipework of the purifier room: five trains of the same layout between common headers. */
import type { Simulation } from '../../core/simulation';
import { flows, machineFlows } from '../../panels/purifier-panel';
import { header } from '../../zaza3r/live/headers';
import type { PipeRun } from '../../zaza3r/live/live-spec';
import { reversedPath, via } from '../../zaza3r/pipe-paths';
import {
  cockPort,
  FEED_TRAINS_Z,
  heaterPort,
  pumpPort,
  REAR_HEADERS,
  SEPARATORS,
  type Separator,
  SLUDGE_HEADER,
  STEAM_HEADER,
  SUCTION_HEADERS,
  separatorPort,
  sludgeValve,
  suctionValve,
  valvePort,
} from './purifier-layout';

type Owner = Separator['key'] | Separator['which'];
type Leg = keyof ReturnType<typeof flows> & keyof ReturnType<typeof machineFlows>;
type Source = `${Separator['which']} ${'first' | 'second'}`;
type Legs = Readonly<Record<`${Owner} ${Leg}` | Source | 'operatingWater' | 'steam' | 'sludge', number>>;

/** Flow in the pipes of every machine, of both services, and of the headers that they share. */
export function purifierFlows(ship: Simulation): Legs {
  const all: Record<string, number> = {};
  const add = (of: Owner, speeds: Readonly<Record<string, number>>): void => {
    for (const [leg, speed] of Object.entries(speeds)) all[`${of} ${leg}`] = speed;
  };
  for (const { key, which, i } of SEPARATORS) add(key, machineFlows(ship, which, i));
  for (const which of ['fo', 'lo'] as const) add(which, flows(ship, which));
  for (const leg of ['operatingWater', 'steam', 'sludge']) all[leg] = Math.max(all[`fo ${leg}`], all[`lo ${leg}`]);
  for (const which of ['fo', 'lo']) all.sludge = Math.max(all.sludge, all[`${which} water`]);
  return all as Legs;
}

const WATER = -2.12; // z of the pipes that drain the separated water
const OUT = { fwd: -9.9, aft: 8.7 }; // x where lines leave the room

// biome-ignore format: a table
function trainRuns(machine: Separator): PipeRun<typeof purifierFlows>[] {
  const { key, which, i } = machine;
  const [suction, sludge] = [suctionValve(machine), sludgeValve(machine)];
  const [hotIn, steamIn, feedIn] = [heaterPort(machine, 'in'), heaterPort(machine, 'steam'), separatorPort(machine, 'feed')];
  const [oil, bottom] = [separatorPort(machine, 'oil'), separatorPort(machine, 'sludge')];
  return [
    { id: `${key} suction`, mm: 65, at: via([suction.at[0], SUCTION_HEADERS.y, SUCTION_HEADERS.z], { z: valvePort(suction, 'in')[2] }), leg: `${key} feed` },
    { id: `${key} suction 2`, mm: 65, at: via(valvePort(suction, 'out'), { z: FEED_TRAINS_Z }, { x: pumpPort(machine, 'suction')[0] }), leg: `${key} feed` },
    { id: `${key} feed`, mm: 50, at: via(pumpPort(machine, 'discharge'), { y: 1.2 }, { x: hotIn[0] }, { y: hotIn[1] }), leg: `${key} feed` },
    { id: `${key} hot`, mm: 50, at: via(heaterPort(machine, 'out'), { y: feedIn[1] }, { z: feedIn[2] }, { x: feedIn[0] }), leg: `${key} feed`, lagged: true, supports: false },
    { id: `${key} steam`, mm: 32, at: via([steamIn[0], STEAM_HEADER.y, STEAM_HEADER.z], { z: FEED_TRAINS_Z }, { y: steamIn[1] }), medium: 'steam', leg: `${key} steam`, lagged: true },
    { id: `${key} clean`, mm: 50, at: via(oil, { z: REAR_HEADERS.z }, { y: REAR_HEADERS[which] }), medium: 'clean', leg: `${key} clean` },
    { id: `${key} water`, mm: 40, at: via(separatorPort(machine, 'water'), { z: WATER }, { y: SLUDGE_HEADER.y }, { z: SLUDGE_HEADER.z }), medium: 'fw', leg: `${key} water` },
    { id: `${key} operating water`, mm: 20, at: reversedPath(via(separatorPort(machine, 'operatingWater'), { z: REAR_HEADERS.z })), medium: 'fw', leg: `${key} operatingWater` },
    ...(i ? [
      { id: `${key} sludge`, mm: 65, at: via(bottom, { z: SLUDGE_HEADER.z }), medium: 'bilge', leg: `${key} sludge` } as const,
    ] : [
      { id: `${key} sludge`, mm: 65, at: via(bottom, { z: valvePort(sludge, 'in')[2] }), medium: 'bilge', leg: `${key} sludge` } as const,
      { id: `${key} sludge out`, mm: 65, at: via(valvePort(sludge, 'out'), { z: SLUDGE_HEADER.z }), medium: 'bilge', leg: `${key} sludge` } as const,
    ]),
  ];
}

const onRack = (x: number, line: 'fo' | 'lo' | 'operatingWater') => [x, REAR_HEADERS[line], REAR_HEADERS.z] as const;
const [fuel, oil] = ['fo', 'lo'].map(service => SEPARATORS.filter(({ which }) => which === service));

type Branches = Parameters<typeof header<typeof purifierFlows>>[2][];
/** The x at which the `leg` of each machine joins its header. */
const branches = (machines: readonly Separator[], leg: Leg, x: (machine: Separator) => number): Branches =>
  machines.map(machine => [x(machine), `${machine.key} ${leg}`]);
const valveX = (machine: Separator): number => suctionValve(machine).at[0];
const machineX = ({ x }: Separator): number => x;
const portX = (port: Parameters<typeof separatorPort>[1]) => (machine: Separator) => separatorPort(machine, port)[0];
const sludge = [...branches(SEPARATORS, 'sludge', machineX), ...branches(SEPARATORS, 'water', portX('water'))].sort(
  ([a], [b]) => a - b,
);
const lastX = (list: Branches): number => list[list.length - 1][0];

const toFuel = branches(fuel, 'feed', valveX);
const toOil = branches(oil, 'feed', valveX).reverse();
const cleanFuel = branches(fuel, 'clean', portX('oil')).reverse();
const cleanOil = branches(oil, 'clean', portX('oil'));
const operatingWater = branches(SEPARATORS, 'operatingWater', portX('operatingWater'));
const steam = branches(SEPARATORS, 'steam', machine => heaterPort(machine, 'steam')[0]);

// biome-ignore format: a table
export const RUNS: readonly PipeRun<typeof purifierFlows>[] = [
  { id: 'hfo', mm: 80, at: reversedPath(via(cockPort('fo', 'left'), { x: OUT.fwd })), leg: 'fo first', from: 'FROM HFO SETT. TK' },
  { id: 'lshfo', mm: 80, at: reversedPath(via(cockPort('fo', 'branch'), { y: 0.2 }, { x: OUT.fwd })), leg: 'fo second', from: 'FROM LSHFO SETT. TK' },
  ...header(purifierFlows, { id: 'hfo suction', mm: 80, at: via(cockPort('fo', 'right'), { x: -8.45 }, { y: SUCTION_HEADERS.y }, { x: lastX(toFuel) }), leg: 'fo feed', name: 'HFO SUCTION' }, ...toFuel),
  { id: 'sump', mm: 80, at: reversedPath(via(cockPort('lo', 'right'), { x: OUT.aft })), medium: 'lo', leg: 'lo first', from: 'FROM ME SUMP' },
  { id: 'settling', mm: 80, at: reversedPath(via(cockPort('lo', 'branch'), { y: 0.2 }, { x: OUT.aft })), medium: 'lo', leg: 'lo second', from: 'FROM SETT. TK' },
  ...header(purifierFlows, { id: 'lo suction', mm: 80, at: via(cockPort('lo', 'left'), { x: 6.85 }, { y: SUCTION_HEADERS.y }, { x: lastX(toOil) }), medium: 'lo', leg: 'lo feed', name: 'L.O. SUCTION' }, ...toOil),
  ...header(purifierFlows, { id: 'hfo clean', mm: 65, at: via(onRack(cleanFuel[0][0], 'fo'), { x: OUT.fwd }), medium: 'clean', leg: 'fo clean', name: 'CLEAN HFO', to: 'TO HFO / LSHFO SERVICE TK' }, ...cleanFuel),
  ...header(purifierFlows, { id: 'lo clean', mm: 65, at: via(onRack(cleanOil[0][0], 'lo'), { x: OUT.aft }), medium: 'clean', leg: 'lo clean', name: 'CLEAN L.O.', to: 'TO ME SUMP / SETT. TK' }, ...cleanOil),
  ...header(purifierFlows, { id: 'sludge', mm: 80, at: via([sludge[0][0], SLUDGE_HEADER.y, SLUDGE_HEADER.z], { x: OUT.aft }), medium: 'bilge', leg: 'sludge', name: 'SLUDGE', to: 'TO SLUDGE TK' }, ...sludge),
  ...header(purifierFlows, { id: 'operating water', mm: 32, at: via(onRack(OUT.fwd, 'operatingWater'), { x: lastX(operatingWater) }), medium: 'fw', leg: 'operatingWater', from: 'F.W. OPERATING WATER' }, ...operatingWater),
  ...header(purifierFlows, { id: 'steam', mm: 40, at: via([OUT.fwd, STEAM_HEADER.y, STEAM_HEADER.z], { x: lastX(steam) }), medium: 'steam', leg: 'steam', lagged: true, name: '7 BAR STEAM', from: '7-BAR STEAM' }, ...steam),
  ...SEPARATORS.flatMap(machine => trainRuns(machine).map(run => (run.medium || machine.which === 'fo' ? run : { ...run, medium: 'lo' as const }))),
];
