// Node 20 has no navigator, and pixi asks for it while it is imported.
globalThis.navigator ??= { userAgent: 'node', platform: 'node', maxTouchPoints: 0 } as Navigator;
