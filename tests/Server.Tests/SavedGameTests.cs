/*
 * Starts real servers on a saved game in a temporary folder and spoils, removes, locks or ages its
 * files in between, to see which trouble is reported and what can be brought back. Beside the
 * saved game lie a copy, written when a server closes and renewed while it runs, and files set
 * aside under numbered names. Most tests go in rounds: a server runs and is closed, the files are
 * changed while nobody holds them, and the next server must cope. Closing matters, since a second
 * server on the same file is turned away.
 */
using System.Net;
using System.Net.Sockets;
using Fair.Protocol;
using Fair.ServerKit;
using Fair.Tables;
using Microsoft.Data.Sqlite;

namespace Fair.Server.Tests;

/// <summary>The file that keeps everything, in good and bad days.</summary>
public sealed class SavedGameTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fair").FullName;

    /// <summary>
    /// The folder deep does not exist at first, so the server has to create it.
    /// </summary>
    private string Kept => Path.Combine(folder, "deep", "fair.db");

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public async Task TwoServersNeverShareASavedGame()
    {
        // The second start fails while the first server lives. The next line shows that neither
        // the failed attempt nor the closed server keeps a hold on the file.
        await using (await Start()) await Fails(eSavedGameTrouble.InUse);
        await using (await Start()) { }
    }

    [Fact]
    public async Task AFolderThatCannotBeWrittenIsCalledSo()
    {
        // A plain file takes the place of the folder, so the folder can be neither created nor
        // used.
        await File.WriteAllTextAsync(Path.GetDirectoryName(Kept)!, "no folder");
        await Fails(eSavedGameTrouble.NotWritable);
    }

    [Fact]
    public async Task AGoodSavedGameInAClosedFolderIsNotCalledDamaged()
    {
        if (OperatingSystem.IsWindows()) return;
        Assert.SkipWhen(Environment.IsPrivilegedProcess, "no folder is closed to root");
        await using (await Start()) { }
        var place = new DirectoryInfo(Path.GetDirectoryName(Kept)!);
        var mode = place.UnixFileMode;
        // The folder can be read and entered but not written, so the good file inside is found and
        // yet cannot be used.
        place.UnixFileMode = UnixFileMode.UserRead | UnixFileMode.UserExecute;
        var fault = await Assert.ThrowsAsync<SavedGameException>(() => Start());
        // Given back before the assertion, because Dispose could not empty a closed folder even if
        // the test had failed.
        place.UnixFileMode = mode;
        Assert.Equal(eSavedGameTrouble.NotWritable, fault.Trouble);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4096)]
    public async Task ADamagedSavedGameIsPutAsideWholeAndANewOneBegins(int place)
    {
        // The second round needs a new number, as the first damaged file is still there and must
        // not be overwritten.
        for (int times = 1; times <= 2; times++)
        {
            // A player has to enter so that the file holds something; it must reach past the
            // spoilt range, or the span below would throw.
            await using (var server = await Start())
                using (await RawClient.Enter(server.Url, "owl")) { }
            byte[] bytes = await File.ReadAllBytesAsync(Kept);
            bytes.AsSpan(place, 2048).Fill(0x5a);
            await File.WriteAllBytesAsync(Kept, bytes);

            await Fails(eSavedGameTrouble.Damaged);
            Assert.Equal($"{Kept}.damaged{times}", GameServer.PutAside(Kept));
            // Byte for byte the spoilt file, so that whatever can still be saved from it is not
            // lost by setting it aside.
            Assert.Equal(bytes, await File.ReadAllBytesAsync($"{Kept}.damaged{times}"));
        }
        await using (await Start()) { }
    }

    /// <summary>Whatever becomes of the file, the game goes on as it was when it was last closed.</summary>
    /// <param name="place">Where its bytes are spoilt; none if it is gone, or emptied.</param>
    [Theory]
    [InlineData(18, eSavedGameTrouble.Damaged)] // opens, and cannot be written
    [InlineData(47, eSavedGameTrouble.Damaged)]
    [InlineData(4096, eSavedGameTrouble.Damaged)]
    [InlineData(null, eSavedGameTrouble.Lost)]
    [InlineData(0, eSavedGameTrouble.Lost)]
    public async Task ACopyFromTheLastEndTakesThePlaceOfALostSavedGame(int? place, eSavedGameTrouble trouble)
    {
        // With isPlayed the server is told that there was a game here, so a missing or empty file
        // is a loss and not a first start.
        await using (var first = await Start(isPlayed: true))
        {
            using var owl = await RawClient.Enter(first.Url, "owl");
            await owl.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        }
        byte[] bytes = await File.ReadAllBytesAsync(Kept);
        // No place means that the file is deleted. With the trouble Lost it is emptied instead,
        // and the place goes unused.
        if (place is not { } from) File.Delete(Kept);
        else if (trouble == eSavedGameTrouble.Lost) await File.WriteAllBytesAsync(Kept, []);
        else
        {
            // Inside the first 100 bytes, the length of SQLite's header, a single byte is spoilt
            // so that the rest of the header stays good. Further on it is a whole stretch.
            bytes.AsSpan(from, from < 100 ? 1 : 2048).Fill(0x5a);
            await File.WriteAllBytesAsync(Kept, bytes);
        }

        // The failed start must leave the copy alone. Had it begun a new game, the copy might have
        // been replaced by an empty one.
        Assert.Equal(trouble, (await Assert.ThrowsAsync<SavedGameException>(() => Start(isPlayed: true))).Trouble);
        Assert.NotNull(GameServer.TimeOfCopy(Kept));
        GameServer.TakeCopy(Kept);
        await using var server = await Start(isPlayed: true);
        using var back = await RawClient.Enter(server.Url, "owl");
        Assert.Equal("Nightcap", (await back.Ask(new Role_RefreshUser())).Body.role!.account.userNickname);
    }

    /// <summary>A game that is never closed has lost no more than some minutes.</summary>
    [Fact]
    public async Task TheCopyIsRenewedNowAndThen()
    {
        var time = new Watch();
        await using var server = await GameServer.Start(new ServerOptions { Database = Kept, Time = time });
        using var owl = await RawClient.Enter(server.Url, "owl");
        // Entering alone makes no copy, so the one found later comes from the minutes that passed.
        Assert.Null(GameServer.TimeOfCopy(Kept));
        time.Passed = TimeSpan.FromMinutes(11);
        await owl.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        // The copy may be finished after the answer has gone out, hence the waiting. If it never
        // comes, copying the file below throws and the test fails.
        SpinWait.SpinUntil(() => GameServer.TimeOfCopy(Kept) != null, TimeSpan.FromSeconds(30));
        string copy = Path.Combine(folder, "taken.db");
        // The first server is still running and holds its own files, so the second gets the copy
        // under another name. This also shows that the copy can be read without the files beside
        // it.
        File.Copy(Kept + ".copy", copy);
        await using var after = await GameServer.Start(new ServerOptions { Database = copy });
        using var back = await RawClient.Enter(after.Url, "owl");
        Assert.Equal("Nightcap", (await back.Ask(new Role_RefreshUser())).Body.role!.account.userNickname);
    }

    /// <summary>However often it is renewed after that.</summary>
    [Fact]
    public async Task WhoCannotBeReadAnyMoreIsStillWholeInTheCopy()
    {
        await using (var before = await Start())
        {
            using var moth = await RawClient.Enter(before.Url, "moth");
            using var owl = await RawClient.Enter(before.Url, "owl");
            await moth.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        }
        // The moth entered first and so has the lowest id; these five bytes cannot be read as a
        // role.
        Change("UPDATE players SET role = x'0102030405' WHERE id = (SELECT MIN(id) FROM players)");
        await using (var spoilt = await Start())
        {
            // Closing this server renews the copy while the moth is unreadable. The renewal has to
            // take the owl's new name and still keep the moth's last good role, or the copy would
            // pass on the damage.
            using var owl = await RawClient.Enter(spoilt.Url, "owl");
            await owl.Ask(new Role_ChangeNickName { targetNickName = "Hooter" });
        }
        GameServer.TakeCopy(Kept);
        await using var server = await Start();
        foreach (var (user, name) in ((string, string)[])[("moth", "Nightcap"), ("owl", "Hooter")])
        {
            using var back = await RawClient.Enter(server.Url, user);
            Assert.Equal(name, (await back.Ask(new Role_RefreshUser())).Body.role!.account.userNickname);
        }
    }

    /// <summary>Whoever starts a game without its file, and without a word of those who played, still has them in the folder.</summary>
    [Fact]
    public async Task ACopyThatNobodyMissesIsPutAside()
    {
        for (int times = 1; times <= 2; times++)
        {
            await using (var server = await Start())
                using (await RawClient.Enter(server.Url, "owl")) { }
            byte[] copy = await File.ReadAllBytesAsync($"{Kept}.copy");
            // Start is called without isPlayed here, so the missing file is no trouble and a new
            // game begins. The old copy must move away first, or the new game's copy would replace
            // it.
            File.Delete(Kept);
            await using (await Start()) { }
            // The new server closed without any player, and such a game leaves no copy of its own.
            Assert.Null(GameServer.TimeOfCopy(Kept));
            Assert.Equal(copy, await File.ReadAllBytesAsync($"{Kept}.copy.old{times}"));
        }
    }

    /// <summary>Deleted for good is deleted wherever it can be read. Those who lived beside him stay, and files without anybody go.</summary>
    [Fact]
    public async Task NoCopyKeepsWhoWasDeleted()
    {
        await using (var before = await Start())
            using (await RawClient.Enter(before.Url, "moth")) { }
        // Makes the next start set the first copy aside as an old one, in which the moth is the
        // only player.
        File.Delete(Kept);
        await using (var server = await Start())
        {
            using var owl = await RawClient.Enter(server.Url, "owl");
            using var moth = await RawClient.Enter(server.Url, "moth");
            await moth.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        }
        // Stands for a damaged file set aside earlier, with both players in it and the moth under
        // his new name.
        File.Copy(Kept, $"{Kept}.damaged1");
        await using (var server = await Start())
        {
            using var moth = await RawClient.Enter(server.Url, "moth");
            await moth.Ask(new Role_DeleteByRoleId { roleId = (int)moth.Role });
            // SQLite's side files come and go while the server runs, so they are left out. The old
            // copy is gone because it held nobody but the moth; the other two stay for the owl's
            // sake.
            string[] left = [.. Directory.GetFiles(Path.GetDirectoryName(Kept)!).Select(static file => Path.GetFileName(file)).Where(static file => !file.EndsWith("-wal") && !file.EndsWith("-shm")).Order()];
            Assert.Equal(["fair.db", "fair.db.copy", "fair.db.damaged1"], left);
        }
        foreach (string file in Directory.GetFiles(Path.GetDirectoryName(Kept)!))
        {
            if (file == Kept) continue;
            // Looks at the raw bytes, as a row deleted in SQLite can leave its content behind in
            // the file. Latin1 turns each byte into one character, so none is lost in reading.
            Assert.DoesNotContain("Nightcap", await File.ReadAllTextAsync(file, System.Text.Encoding.Latin1));
        }
    }

    [Fact]
    public async Task AServerThatCannotListenLeavesTheSavedGameToTheNext()
    {
        // Port 0 lets the system choose a free port, which then stays taken while the server tries
        // to listen on it.
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        await Assert.ThrowsAsync<IOException>(() => GameServer.Start(new ServerOptions { Database = Kept, Port = ((IPEndPoint)other.LocalEndpoint).Port }));
        // The saved game may have been opened before the listening failed, and it must have been
        // let go again.
        await using (await Start()) { }
    }

    [Fact]
    public async Task NobodyElseOnTheMachineReadsIt()
    {
        if (OperatingSystem.IsWindows()) return;
        Directory.CreateDirectory(Path.GetDirectoryName(Kept)!);
        // The file exists beforehand with the usual rights, so it is not enough for the server to
        // be careful when creating one.
        await File.WriteAllBytesAsync(Kept, []); // As a game from before left it
        await using (var first = await Start())
            using (await RawClient.Enter(first.Url, "owl")) { }
        // The second server is kept running during the check, so that the copy from the first
        // closing and any side files of the open database are looked at too.
        await using var server = await Start();
        using var owl = await RawClient.Enter(server.Url, "owl");
        foreach (string file in Directory.GetFiles(Path.GetDirectoryName(Kept)!))
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    /// <summary>Whatever is wrong with one player's role is nothing to the others.</summary>
    [Fact]
    public async Task AnUnreadableRoleShutsOutItsPlayerAlone()
    {
        string token;
        await using (var before = await Start())
        {
            using var moth = await RawClient.Enter(before.Url, "moth");
            using var also = await RawClient.Enter(before.Url, "owl");
            // Kept so that the moth can connect below without entering again as a new visitor
            // might.
            token = moth.Token;
        }
        Change("UPDATE players SET role = x'0102030405' WHERE id = (SELECT MIN(id) FROM players)");
        await using var server = await Start();
        using var owl = await RawClient.Enter(server.Url, "owl");
        // Repeated, because being shut out must not alter the stored role or make room for a fresh
        // one on the next attempt.
        for (int i = 0; i < 3; i++)
        {
            using var shutOut = new RawClient(server.Url, token, 0);
            await shutOut.Connect();
            Assert.Equal("unreadable role", (await shutOut.Read())!.error);
        }
        Assert.Equal(0, (await owl.Ask(new Role_Login())).Reply.code);
    }

    /// <summary>Everybody else stays as he is now, not as he was then. What could not be read is kept.</summary>
    [Fact]
    public async Task WhoCannotBeReadGoesOnWithHisStateFromTheCopy()
    {
        long moth, lastTime;
        await using (var before = await Start())
        {
            foreach (string user in (string[])["moth", "owl"])
            {
                using var one = await RawClient.Enter(before.Url, user);
                await one.Ask(new Role_Login());
                await one.Ask(new Tutorial_ConfirmTutorial { tutorialId = 1 });
            }
            using var back = await RawClient.Enter(before.Url, "moth");
            moth = back.Role;
            lastTime = (await back.Ask(new Role_RefreshUser())).Body.role!.account.lastLoginTime;
        }
        // Taken before the purchase. Put back later, it makes the copy older than the saved game,
        // which closing the next server would otherwise prevent.
        byte[] copy = await File.ReadAllBytesAsync($"{Kept}.copy");
        var unheard = new Shop_BuyProduct { shopStringId = "shop_battle_pass", usingCostType = (int)eShopCostType.IAP, order = "unheard" };
        await using (var later = await Start())
        {
            using var late = await RawClient.Enter(later.Url, "moth");
            await late.Ask(unheard);
        }
        await File.WriteAllBytesAsync($"{Kept}.copy", copy);
        // The live state with the battle pass is now unreadable, and only the older copy still has
        // the moth.
        Change("UPDATE players SET role = x'0102030405' WHERE id = (SELECT MIN(id) FROM players)");
        await using var server = await Start();
        using (var owl = await RawClient.Enter(server.Url, "owl"))
        {
            await owl.Ask(new Role_ChangeNickName { targetNickName = "Hooter" });
            // Nothing is offered for a player whose role can be read. For the moth, the time is
            // that of the last login in the copied role, turned from milliseconds into local time.
            Assert.Null(await server.TimeOfEarlierRole(owl.Role));
            Assert.Equal(DateTimeOffset.FromUnixTimeMilliseconds(lastTime).LocalDateTime, await server.TimeOfEarlierRole(moth));
            // Done while the server runs and the owl is connected; her new name, which is not in
            // the copy, must outlive it.
            await server.TakeEarlierRole(moth);
            Assert.Equal("Hooter", (await owl.Ask(new Role_RefreshUser())).Body.role!.account.userNickname);
        }
        using var again = await RawClient.Enter(server.Url, "moth");
        Assert.Equal([1], (await again.Ask(new Role_RefreshUser())).Body.role!.tutorial.clearTutorialIds);
        Assert.Null(await server.TimeOfEarlierRole(moth));
        // The same order as before is carried out and not merely answered. Remembered orders must
        // go back together with the role, or the player would be told of a pass that he does not
        // have.
        await again.Ask(unheard); // the earlier state does not hold it
        Assert.True((await again.Ask(new Role_RefreshUser())).Body.role!.battlePass.isUpgrade);
    }

    [Fact]
    public async Task ASavedGameWithTheRoleAloneIsStillRead()
    {
        await using (var before = await Start())
        {
            using var owl = await RawClient.Enter(before.Url, "owl");
            await owl.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        }
        using (var database = new SqliteConnection($"Data Source={Kept};Pooling=false"))
        {
            database.Open();
            using var command = database.CreateCommand();
            command.CommandText = "SELECT role FROM players";
            // The column holds more than the role: it reads as a reply with a role inside. Writing
            // back only that inner part gives the shorter form that the server must still accept.
            var role = QevUtils.D2O<Role_RefreshUserR>((byte[])command.ExecuteScalar()!)!.role;
            command.CommandText = "UPDATE players SET role = $role";
            command.Parameters.AddWithValue("$role", QevUtils.O2D(role));
            // One row, as the owl is the only player; with more, the update would give them all
            // the same role.
            Assert.Equal(1, command.ExecuteNonQuery());
        }
        await using (var after = await Start())
        {
            using var owl = await RawClient.Enter(after.Url, "owl");
            Assert.Equal("Nightcap", (await owl.Ask(new Role_RefreshUser())).Body.role!.account.userNickname);
        }
    }

    /// <summary>
    /// Without isPlayed a missing file simply begins a new game; with it, the server reports the
    /// loss.
    /// </summary>
    private Task<GameServer> Start(bool isPlayed = false) => GameServer.Start(new ServerOptions { Database = Kept, IsPlayed = isPlayed });

    /// <summary>
    /// Changes the database behind the server's back, so it is called only between two servers.
    /// Pooling is off because a pooled connection would keep the file open after its disposal. The
    /// statement must touch exactly one row, or the test would go on without the damage it needs.
    /// </summary>
    private void Change(string inText)
    {
        using var database = new SqliteConnection($"Data Source={Kept};Pooling=false");
        database.Open();
        using var command = database.CreateCommand();
        command.CommandText = inText;
        Assert.Equal(1, command.ExecuteNonQuery());
    }

    private async Task Fails(eSavedGameTrouble inTrouble) =>
        Assert.Equal(inTrouble, (await Assert.ThrowsAsync<SavedGameException>(() => Start())).Trouble);

    /// <summary>
    /// A clock whose timestamps stand still until a test moves them. Only these are replaced; the
    /// time of day still comes from the system.
    /// </summary>
    private sealed class Watch : TimeProvider
    {
        public TimeSpan Passed { get; set; }

        public override long GetTimestamp() => Passed.Ticks;

        /// <summary>
        /// Must match the unit of GetTimestamp: 11 minutes are 6,600,000,000 ticks, which at
        /// 10,000,000 a second come out as 660 seconds.
        /// </summary>
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    }
}
