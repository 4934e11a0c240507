/** The selected part of a study: its ring, its golden glow and its card. */
import type { Mesh, PerspectiveCamera, Vector3 } from 'three';
import type { SafetySystem } from '../../core/alarms/safety-system';
import { selectionRing } from '../selection-ring';
import { type StudyCard, studyCard } from './study-card';
import type { GlowUniforms } from './study-paints';
import type { StudyPart, StudyState } from './study-spec';

const RING = { inner: 0.54, outer: 0.56, mean: 0.55 }; // m
const PULSE = { rate: 4, base: 0.16, swing: 0.1 }; // rad/s; strength of the glow

export class StudySelection {
  part: StudyPart | null = null;
  readonly ring: Mesh = selectionRing(RING.inner, RING.outer, 48);
  card: HTMLElement | null = null;
  private cardContent: StudyCard | null = null;
  private readonly glow: GlowUniforms;
  private readonly pulse: { readonly base: number; readonly swing: number };
  private phase = 0;

  constructor(glow: GlowUniforms, pulse: { readonly base: number; readonly swing: number } = PULSE) {
    this.glow = glow;
    this.pulse = pulse;
  }

  /** `number` is that of the bodies that glow with the part. */
  show(part: StudyPart | null, number = 0): void {
    this.part = part;
    this.glow.lit.value = number;
    this.ring.visible = part !== null;
    this.card?.classList.toggle('hidden', !part);
    this.cardContent = part && studyCard(part);
    if (this.cardContent) this.card?.replaceChildren(...this.cardContent.lines);
  }

  /** Updates the reading of the selected part. */
  read(safety: SafetySystem, shown?: StudyState): void {
    this.cardContent?.read(safety, shown);
  }

  /** Updates the glow and the ring. True while a part is selected. */
  animate(dt: number, camera: PerspectiveCamera, at: Vector3 | undefined): boolean {
    const { part, ring, glow, pulse } = this;
    if (!part || !at) return false;
    this.phase += PULSE.rate * dt;
    glow.glow.value = pulse.base + pulse.swing * Math.sin(this.phase);
    ring.position.copy(at);
    ring.scale.setScalar(part.r / RING.mean);
    ring.quaternion.copy(camera.quaternion);
    return true;
  }
}
