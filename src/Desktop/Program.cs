Console.WriteLine("The fair opens soon.");
