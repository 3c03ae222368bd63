import type {Portal, portals} from './portals';

// The page and its PIN pad are the same two screens for every portal, set up by its row.

const load = async (name: keyof typeof portals): Promise<Portal> => (await import('./portals')).portals[name];

export const portalScene = (name: keyof typeof portals) => async () => {
  const [{PortalPage}, portal] = await Promise.all([import('./PortalPage'), load(name)]);
  return ({action}: {action: string}) => <PortalPage portal={portal} action={action} />;
};

export const portalPinScene = (name: keyof typeof portals) => async () => {
  const [{PortalPin}, portal] = await Promise.all([import('./PortalPin'), load(name)]);
  return ({onAccepted}: {onAccepted?: () => void}) => <PortalPin portal={portal} onAccepted={onAccepted} />;
};
