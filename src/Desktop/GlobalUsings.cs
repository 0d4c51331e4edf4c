global using Quillmere.Engine;
