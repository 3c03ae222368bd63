import type {Watcher} from '@/workflow/watch';

export const watchers: readonly Watcher[] = [];
