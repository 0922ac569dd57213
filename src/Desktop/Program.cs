using Vantoria.Game;

Graphics.Title = "Vantoria";
Host.Start(new HostOptions { Window = true, GameAssemblies = [typeof(GameAssembly).Assembly], FirstScene = "Logo" });
Host.Loop();
