/** A phone's time. It passes only while a test lets it. */
export class Clock {
  now = 0;
  /** Time stands still while the server is asked. */
  waits = true;
  private readonly timers = new Map<number, {at: number; action: () => void; again?: number}>();
  private readonly requests = new Set<Promise<unknown>>();
  private latest = 0;

  readonly set = (action: () => void, ms = 0, again?: number) => {
    this.latest += 1;
    this.timers.set(this.latest, {at: this.now + Math.max(0, ms), action, again});
    return this.latest;
  };

  readonly clear = (timer: number) => {
    this.timers.delete(timer);
  };

  waitFor<T>(request: Promise<T>): Promise<T> {
    const end = () => this.requests.delete(request);
    this.requests.add(request);
    request.then(end, end);
    return request;
  }

  /** `tell` hands the client what it has to hear before time goes on, and says whether there was anything. */
  async pass(ms: number, tell: () => boolean) {
    const end = this.now + ms;
    for (;;) {
      // Whatever promises lead to has happened after this.
      await new Promise(setImmediate);
      if (this.waits && this.requests.size > 0) await Promise.race(this.requests).catch(() => {});
      else if (!tell()) {
        const [next] = [...this.timers].sort(([a, {at: first}], [b, {at: second}]) => first - second || a - b);
        if (!next || next[1].at > end) break;
        const [timer, {at, action, again}] = next;
        if (again === undefined) this.timers.delete(timer);
        else this.timers.set(timer, {at: at + again, action, again});
        this.now = at;
        action();
      }
    }
    this.now = end;
  }
}
