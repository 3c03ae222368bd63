// What must have run before any other code is fetched.
import './codeFiles';
