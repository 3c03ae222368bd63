import type {CodeFiles} from './codeFiles.types';

// A phone has all of the code from the start.
export const codeFiles: CodeFiles = {canReload: async () => false, reload: () => {}};
