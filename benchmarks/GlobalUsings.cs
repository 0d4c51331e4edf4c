global using Quillmere.Desktop;
global using Quillmere.Engine;
