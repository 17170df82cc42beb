/** What the sheet engine offers to open and to close a sheet. */
export interface SheetHandle {
  present(): void;
  dismiss(): void;
}

/**
 * Brings what the caller wants and what the sheet engine does together. The engine loses what comes
 * at the wrong time: a sheet dismissed before it has been drawn never opens again, and one presented
 * while it leaves is gone a moment later. Here each wish waits until it can be fulfilled.
 */
export class SheetPresence {
  private isWanted = false;
  private phase: 'gone' | 'coming' | 'here' | 'leaving' = 'gone';
  /** The user wants it closed before it has been drawn. */
  private isRefused = false;
  private isDismissed = false;
  /** Kept, because the caller may be gone before the sheet is. */
  private sheet: SheetHandle | null = null;

  /** @param isAnimated without an animation nothing tells when the engine has drawn the sheet */
  constructor(private readonly isAnimated = true) {}

  open(sheet: SheetHandle | null) {
    this.isWanted = true;
    this.isRefused = false;
    this.sheet = sheet;
    this.follow();
  }

  close() {
    this.isWanted = false;
    this.follow();
  }

  /** The user asks for it, so it counts as the sheet's own doing. False when none is open. */
  closeForUser() {
    if (this.phase === 'here') this.dismiss();
    if (this.phase === 'coming') this.isRefused = true;
    return this.phase === 'here' || this.phase === 'coming';
  }

  /** The engine has drawn the sheet and begins to move it. */
  appeared() {
    if (this.phase !== 'coming') return;
    this.phase = 'here';
    if (this.isWanted && this.isRefused) this.dismiss();
    else this.follow();
  }

  /** The sheet is fully open. The engine misses a wish to close it that comes with its first move. */
  opened() {
    if (this.isDismissed) this.dismiss();
  }

  /** The sheet has left the screen. True when nobody but the user closed it. */
  closed() {
    const isUsersDoing = this.isWanted && this.phase !== 'leaving';
    if (isUsersDoing) this.isWanted = false;
    this.phase = 'leaving';
    return isUsersDoing;
  }

  /**
   * The engine has forgotten the sheet and can present it anew from the next frame on. Of one closed
   * while it still came up, it has told nothing before: then the answer is that of `closed`.
   */
  dismissed() {
    const isUsersDoing = this.phase === 'here' && this.closed();
    this.phase = 'gone';
    this.isDismissed = false;
    requestAnimationFrame(() => this.follow());
    return isUsersDoing;
  }

  private follow() {
    if (this.isWanted && this.phase === 'gone') {
      this.phase = this.isAnimated ? 'coming' : 'here';
      this.sheet?.present();
    } else if (!this.isWanted && this.phase === 'here') {
      this.phase = 'leaving';
      this.dismiss();
    }
  }

  private dismiss() {
    this.isDismissed = true;
    this.sheet?.dismiss();
  }
}
