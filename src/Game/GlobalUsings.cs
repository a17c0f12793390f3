global using cfg;
global using data;
global using ext.util;
global using form;
global using game;
global using java.io;
global using java.lang;
global using java.util;
global using Larkmoor.Host;
global using main;
global using surface;
global using system.form;
global using vanto.common.cfg;
global using vanto.nexa.form;
global using vanto.nexa.graph;
global using vanto.nexa.graphics;
global using vanto.nexa.io;
global using vanto.nexa.m3d4.util3d;
global using vanto.nexa.math;
global using vanto.nexa.native;
global using vanto.nexa.surface;
global using vanto.nexa.type;
global using vanto.nexa.ui;
global using vanto.nexa.util;

// Declared here too, so that the list above holds while a namespace has no class yet.
namespace java.io { }
namespace java.util { }
namespace system.form { }
namespace vanto.nexa.math { }
