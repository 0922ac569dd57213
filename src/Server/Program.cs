using Vantoria.Server;

var server = await GameServer.Start(new ServerOptions("out/world", "out/patch", "out/players.db"));
Console.WriteLine(server.Address);
await Task.Delay(Timeout.Infinite);
