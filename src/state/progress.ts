import {defineSlice} from './defineSlice';

interface Progress {
  /** Something is under way that keeps touches from the screen. */
  fetching: boolean;
  /** The names of all that is: what ends takes only its own away. */
  tasks: readonly string[];
}

const during = (tasks: readonly string[]): Progress => ({fetching: tasks.length > 0, tasks});

export const {
  initial: INITIAL_STATE,
  types: ProgressTypes,
  actions: ProgressActions,
  reducer: ProgressReducer,
} = defineSlice<Progress, {task: string; ended?: string}>()({
  initial: during([]),
  rows: {
    progressStart: [['task'], ({tasks}, {task}) => during([...tasks.filter(each => each !== task), task])],
    // Without a name all has ended.
    progressStop: [['ended'], ({tasks}, {ended}) => during(ended ? tasks.filter(each => each !== ended) : [])],
  },
});
