import {
  BoxGeometry,
  Color,
  Group,
  InstancedMesh,
  type Material,
  Matrix4,
  Mesh,
  MeshBasicMaterial,
  MeshLambertMaterial,
  Raycaster,
  Vector3,
} from 'three';
import { afterAll, expect, test, vi } from 'vitest';
import { setMachineState } from '../../src/zaza3r/library/body-state';
import { mergeStatics } from '../../src/zaza3r/library/merge-statics';
import { countCalls, countTris } from '../../src/zaza3r/library/part-cost';
import { pump3d, pumpDetailed3d } from '../../src/zaza3r/library/pumps.parts';
import { valve3d } from '../../src/zaza3r/library/valves.parts';
import { colourOf, workshop } from '../support/workshop';

afterAll(() => void vi.unstubAllGlobals());

test('a room of pumps and valves is one mesh for each paint, and every machine keeps its own colour and rotor', () => {
  const { builder } = workshop();
  const pumps = [0, 3, 6].map(x => builder.add(pumpDetailed3d({ tag: `P${x}` }), [x, 0, 0]));
  const valve = builder.add(valve3d('V1', 'gate', { scale: 0.6 }), [0, 1, 3]);
  const room = builder.finish();
  const still = room.children.filter(mesh => !(mesh instanceof InstancedMesh)) as Mesh[];
  expect(new Set(still.map(mesh => mesh.material)).size).toBe(still.length);
  const calls = countCalls(room);

  setMachineState(pumps[1], 'run');
  setMachineState(pumps[2], 'fault');
  expect(pumps.map(colourOf)).toEqual(['#3a4453', '#1fae5e', '#ff4d5e']);
  expect(colourOf(valve)).toBe('#5c6b7e');
  pumps[1].get('rotor')?.turn(40);

  const more = workshop();
  for (let x = 0; x < 30; x += 3) more.builder.add(pumpDetailed3d({ tag: `P${x}` }), [x, 0, 0]);
  more.builder.add(valve3d('V1', 'gate'), [0, 1, 3]);
  expect(countCalls(more.builder.finish())).toBe(calls); // whatever their number
});

test('a static pump costs no draw call of its own', () => {
  const { builder } = workshop();
  expect(builder.add(pump3d({ static: true })).pieces.size).toBe(0);
});

test('static meshes of a scene are merged by material, but not those that move, show a picture or are hidden', () => {
  const [steel, brass] = [new MeshLambertMaterial({ color: 0x8a93a0 }), new MeshLambertMaterial({ color: 0xb48a3f })];
  const body = (material: Material, x = 0, parent?: Group) => {
    const mesh = new Mesh(new BoxGeometry(1, 1, 1), material);
    mesh.position.x = x;
    parent?.add(mesh);
    return mesh;
  };
  const root = new Group();
  const skid = new Group();
  skid.position.y = 2;
  root.add(skid);
  const first = body(steel, 0, root);
  body(steel, 3, skid);
  body(brass, 6, root);
  const rotor = new Group();
  rotor.userData.noMerge = true;
  first.add(rotor); // a moving part attached to a static one
  const blade = body(steel, 0.5, rotor);
  const target = body(new MeshBasicMaterial({ visible: false }), 9, root);
  const ring = body(steel, 12, root);
  ring.visible = false;
  const lamps = new InstancedMesh(new BoxGeometry(1, 1, 1), brass, 2);
  lamps.setMatrixAt(0, new Matrix4());
  lamps.setMatrixAt(1, new Matrix4().makeTranslation(0, 0, 5));
  lamps.setColorAt(0, new Color('red'));
  root.add(lamps);
  const before = countTris(root);

  expect(mergeStatics(root)).toBe(2);
  expect(countTris(root)).toBe(before);
  for (const kept of [blade, target, ring, lamps]) {
    let top = kept as typeof kept.parent;
    while (top?.parent) top = top.parent;
    expect(top).toBe(root);
  }
  root.updateMatrixWorld(true);
  const hit = new Raycaster(new Vector3(3, 2, 9), new Vector3(0, 0, -1))
    .intersectObject(root)
    .map(({ object }) => (object as Mesh).material);
  expect(hit[0]).toBe(steel); // still where its skid has put it
});

test('a mirrored body shows its outside after merging', () => {
  const root = new Group();
  const mesh = new Mesh(new BoxGeometry(1, 1, 1), new MeshLambertMaterial());
  mesh.scale.x = -1;
  root.add(mesh);
  mergeStatics(root);
  root.updateMatrixWorld(true);
  const [hit] = new Raycaster(new Vector3(0.1, 0.2, 5), new Vector3(0, 0, -1)).intersectObject(root);
  expect(hit.point.z).toBeCloseTo(0.5);
});
