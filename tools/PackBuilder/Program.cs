Console.WriteLine("usage: PackBuilder FOLDER PACK");
return args.Length == 2 ? 0 : 2;
