Console.WriteLine("Nothing to pack yet.");
