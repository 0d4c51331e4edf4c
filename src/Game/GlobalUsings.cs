global using System.Numerics;
global using Quillmere.Engine;
