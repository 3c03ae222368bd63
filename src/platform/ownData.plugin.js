/**
 * Writes Android's data extraction rules into the native project and names them in the manifest.
 * The file and the reference are made in separate steps that must agree on the name
 * data_extraction_rules, or the resource isn't found when the app is built.
 */
const {mkdirSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {AndroidConfig, withAndroidManifest, withDangerousMod} = require('expo/config-plugins');

const PLACES = ['root', 'file', 'database', 'sharedpref', 'external'];
/**
 * The same lines go into both sections, since Android reads the rules for cloud backups and for
 * device transfers separately.
 */
const nothing = PLACES.map(place => `    <exclude domain="${place}" path="."/>`).join('\n');
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

/** Since Android 12, switching backups off doesn't keep a phone from handing its data to the next one: rules do. */
module.exports = config =>
  withAndroidManifest(
    withDangerousMod(config, [
      'android',
      project => {
        const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        // Makes missing parents too, and accepts a folder that exists already.
        mkdirSync(folder, {recursive: true});
        writeFileSync(join(folder, 'data_extraction_rules.xml'), RULES);
        return project;
      },
    ]),
    project => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
      application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      return project;
    },
  );
