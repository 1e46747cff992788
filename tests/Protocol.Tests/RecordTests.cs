/*
 * Checks how records become JSON, trees and bytes, and above all what reading into an existing
 * record changes and what it keeps. The small classes at the top each carry one special case, such
 * as an alias, a derived type or a loop. Merge sends the same JSON through bytes or through a
 * tree, and theories that use Ways expect one result from both. The last tests turn to the real
 * messages and the table of commands.
 */
namespace Fair.Protocol.Tests;

public class RecordTests
{
    private class Inner
    {
        public int x;
        public int y;
    }

    private sealed class Special : Inner;

    /// <summary>
    /// Its field is inherited by Pet and is written after Pet's own.
    /// </summary>
    private class Based
    {
        public int last;
    }

    /// <summary>
    /// Properties come before fields, and names begin with a small letter. Twice and twice
    /// therefore claim one name, and the property wins: 0 is written, not the field's 3.
    /// </summary>
    private sealed class Pet : Based
    {
        public int id;
        public string? name;
        public List<int>? tags;
        public Dictionary<int, int>? counts;
        public Dictionary<UMailState, string>? states;
        public Inner? inner;
        [QevProp(alias = "wire")] public int renamed;
        /// <summary>
        /// Ignoring affects writing only: a message that names secret still sets it, as the merge
        /// test expects.
        /// </summary>
        [QevProp(ignore = true)] public int secret;
        /// <summary>
        /// It has no setter; setting it through its member does nothing and throws nothing.
        /// </summary>
        public string? Unused => null;
        public int Twice { get; set; }
        public int twice = 3;
    }

    private sealed class Place : IQev
    {
        public int x;
        public int y;

        /// <summary>
        /// The record travels as one text: x = 3 and y = 4 become "3:4". FromQev fills an instance
        /// that already exists and needs both halves.
        /// </summary>
        public QevValue ToQev(O2QContext context) => $"{x}:{y}";

        public void FromQev(QevValue value)
        {
            string[] parts = value.AsString.Split(':');
            (x, y) = (parts[0].AsInt(), parts[1].AsInt());
        }
    }

    private sealed class Wish
    {
        public Place? at;
    }

    private sealed class Loop
    {
        public Loop? next;
    }

    /// <summary>Both ways must do the same: through bytes and through a tree.</summary>
    public static TheoryData<bool> Ways => [true, false];

    /// <summary>
    /// The tree is encoded again for the way through bytes, so both ways start from the same
    /// values.
    /// </summary>
    private static void Merge<T>(bool bytes, string json, ref T? into, bool inOverride = false)
    {
        var tree = QevUtils.J2Q(json);
        if (bytes) QevUtils.D2O(QevUtils.Q2D(tree), ref into, inOverride);
        else QevUtils.Q2O(tree, ref into, inOverride);
    }

    [Fact]
    public void MembersStandInOrderAndMissingOnesAreLeftOut()
    {
        // Name, counts and inner are null here and must be missing from the output, while the
        // number 0 of Twice is still written.
        var pet = new Pet { id = 5, tags = [1, 2], renamed = 4, secret = 6, last = 7, states = new() { [UMailState.read] = "r" } };
        const string WRITTEN = """{"twice":0,"id":5,"tags":[1,2],"states":{"2":"r"},"wire":4,"last":7}""";
        Assert.Equal(WRITTEN, QevUtils.O2J(pet));
        Assert.Equal(WRITTEN, QevUtils.O2Q(pet).ToString());
        Assert.Equal(WRITTEN, QevUtils.D2J(QevUtils.O2D(pet)));
        // Without omitempty the null members appear too, each in its usual place.
        Assert.StartsWith("""{"unused":null,"twice":0,"id":5,"name":null,""", QevUtils.O2Q(pet, O2QConfig.Default with { omitempty = false }).ToString());
    }

    [Theory, MemberData(nameof(Ways))]
    public void ReadingIntoARecordChangesOnlyWhatIsNamed(bool bytes)
    {
        var (tags, counts, inner) = (new List<int> { 1, 2 }, new Dictionary<int, int> { [1] = 4, [3] = 9 }, new Inner { x = 1, y = 2 });
        var pet = new Pet { id = 5, name = "Momo", tags = tags, counts = counts, inner = inner };
        var same = pet;
        // Null makes a text empty but removes an entry from a dictionary: key 1 goes, 3 stays, 2
        // is added. A list is refilled rather than extended, so [1, 2] becomes [3]. The unknown
        // name is passed over with all it holds. The lists and objects themselves stay the same
        // instances, so references held elsewhere see the change.
        Merge(bytes, """{"name":null,"nobody":[{"id":1}],"tags":[3],"counts":{"1":null,"2":7},"inner":{"y":5},"wire":8,"secret":9}""", ref pet);
        Assert.Same(same, pet);
        Assert.Equal(("", 5, 8, 9), (pet!.name, pet.id, pet.renamed, pet.secret));
        Assert.Same(tags, pet.tags);
        Assert.Equal([3], tags);
        Assert.Same(counts, pet.counts);
        Assert.Equal(new() { [3] = 9, [2] = 7 }, counts);
        Assert.Same(inner, pet.inner);
        Assert.Equal((1, 5), (inner.x, inner.y));
        // Null takes an object away, and a number where a list belongs leaves no list.
        Merge(bytes, """{"inner":null,"tags":5}""", ref pet);
        Assert.Equal((null, null), (pet!.inner, pet.tags));
    }

    /// <summary>
    /// Override reaches the named members only: counts is a new dictionary without key 1, while id
    /// keeps its 5. The outermost object is different: it stays the same instance and is emptied
    /// before it is filled.
    /// </summary>
    [Theory, MemberData(nameof(Ways))]
    public void OverrideBuildsTheNamedMembersAnew(bool bytes)
    {
        var counts = new Dictionary<int, int> { [1] = 4 };
        var pet = new Pet { id = 5, counts = counts };
        Merge(bytes, """{"counts":{"2":7}}""", ref pet, inOverride: true);
        Assert.NotSame(counts, pet!.counts);
        Assert.Equal((5, 1, 7), (pet.id, pet.counts!.Count, pet.counts[2]));
        var map = counts;
        Merge(bytes, """{"2":7}""", ref map, inOverride: true);
        Assert.Same(counts, map);
        Assert.Equal(new() { [2] = 7 }, counts);
    }

    /// <summary>
    /// The member is declared as Inner and the message names no type, so the Special gives way to a
    /// plain Inner. Its x = 1 is not carried over.
    /// </summary>
    [Theory, MemberData(nameof(Ways))]
    public void ARecordOfADerivedTypeIsReplaced(bool bytes)
    {
        var pet = new Pet { inner = new Special { x = 1 } };
        Merge(bytes, """{"inner":{"y":5}}""", ref pet);
        Assert.Equal((typeof(Inner), 0), (pet!.inner!.GetType(), pet.inner.x));
    }

    [Fact]
    public void ATypeKnowsItsMembersAndHowItIsMade()
    {
        var type = TypeInfo.Of<Pet>();
        Assert.Same(type, TypeInfo.Of(typeof(Pet)));
        Assert.Equal(["unused", "twice", "id"], type.props.Take(3).Select(member => member.name));
        var pet = Assert.IsType<Pet>(type.New());
        type["id"]!.SetValue(pet, 5);
        type["unused"]!.SetValue(pet, "nobody can");
        Assert.Equal((5, 5), (pet.id, type["id"]!.GetValue(pet)));
        Assert.Same(type["renamed"], QevUtils.GetAliasMap(type)["wire"]);
        // New1 hands its number to a constructor that takes one, here the capacity of the list. A
        // type without such a constructor gives null.
        Assert.Equal(9, Assert.IsType<List<int>>(TypeInfo.Of<List<int>>().New1(9)).Capacity);
        Assert.Null(type.New1(9));
        Assert.Null(TypeInfo.Of<QevNull>().New());
    }

    [Theory, MemberData(nameof(Ways))]
    public void KeysCanBeAnyWholeNumber(bool bytes)
    {
        Dictionary<byte, int>? small = null;
        Merge(bytes, """{"7":1}""", ref small);
        Assert.Equal(1, small![7]);
        Dictionary<int, int>? big = null;
        // The key is 2^32 + 5. It becomes 0 and not its low half 5, unlike a QevLong read as an
        // int.
        Merge(bytes, """{"4294967301":1}""", ref big);
        Assert.Equal([0], big!.Keys); // no number that fits
    }

    /// <summary>
    /// The member _t_ asks for a type by name. One that was never registered is refused, and the
    /// error repeats the name.
    /// </summary>
    [Fact]
    public void OnlyKnownTypesAreMadeByName()
    {
        var tree = new QevDocument { { "_t_", "System.Text.StringBuilder" } };
        Assert.Contains("System.Text.StringBuilder", Assert.Throws<FormatException>(() => QevUtils.Q2O<Inner>(tree)).Message);
    }

    [Fact]
    public void AKnownTypeComesBackWhenItsNameTravels()
    {
        // Must happen before the tree is read, or the name in it would be refused as in the test
        // above.
        TypeInfo.Register<Special>();
        var tree = QevUtils.O2Q(new Pet { inner = new Special { x = 3 } }, O2QConfig.Default with { encodeTypeInfo = true });
        Assert.Equal(3, Assert.IsType<Special>(QevUtils.Q2O<Pet>(tree)!.inner).x);
    }

    [Fact]
    public void ARecordCanTurnItselfIntoAValue()
    {
        Assert.Equal("""[{"at":"3:4"}]""", QevUtils.O2J(new List<Wish> { new() { at = new() { x = 3, y = 4 } } }));
        Assert.Equal((3, 4), (QevUtils.J2O<Wish>("""{"at":"3:4"}""")!.at!.x, QevUtils.D2O<Wish>(QevUtils.O2D(new Wish { at = new() { y = 4 } }))!.at!.y));
    }

    /// <summary>
    /// In debug mode an object met again inside itself is written as null. Two separate objects
    /// that look alike are both written in full.
    /// </summary>
    [Fact]
    public void ARecordThatHoldsItselfIsWrittenOnceWhenAsked()
    {
        var loop = new Loop();
        loop.next = loop;
        Assert.Equal("""{"next":null}""", QevUtils.O2Q(loop, O2QConfig.Default with { debug = true }).ToString());
        Assert.Equal("""[{},{}]""", QevUtils.O2J(new List<Loop> { new(), new() }, O2JConfig.Default with { debug = true }));
    }

    [Fact]
    public void ARoleKeepsWhatAReplyDoesNotName()
    {
        // The reply names gold, so stamina keeps its 7 beside it. The list of two units is
        // replaced by the one unit in the reply, whose data does not join the old ones.
        RespSync? store = new() { role = new() { asset = { stamina = 7 }, unit = { userUnitList = [new(), new()] } } };
        byte[] reply = QevUtils.Q2D(QevUtils.J2Q("""{"role":{"asset":{"gold":5},"unit":{"userUnitList":[{"unitId":9}]},"rotateEvent":{"rotateEventData":{"2":{"spinPoint":3}}}}}"""));
        QevUtils.D2O(reply, ref store);
        var role = store!.role!;
        Assert.Equal((7, 5, 9), (role.asset.stamina, role.asset.gold, Assert.Single(role.unit.userUnitList).unitId));
        Assert.Equal(3, role.rotateEvent.rotateEventData[2].AsDocument!.GetInt("spinPoint"));
    }

    [Fact]
    public void AMemberWrittenOnceBeginsManyMessages()
    {
        var role = new GDRole { platform = "desktop" };
        var first = new FirstMember("role", role);
        // The second answer repeats achievementId. Repeated texts are references by number, and
        // those must still point right with the role's texts before them.
        Unit_AddUnitR[] answers = [new(), new() { updateAchievement = [new() { achievementId = 1 }, new() { achievementId = 2 }], updateTriggers = new() { [1] = 2 } }];
        foreach (var answer in answers)
        {
            byte[] message = first.With(answer);
            // Set only after the message is made, so the role in the message can come from the
            // prepared member alone.
            answer.role = role;
            Assert.Equal(QevUtils.O2J(answer), QevUtils.O2J(QevUtils.D2O<Unit_AddUnitR>(message)));
        }
    }

    [Fact]
    public void RequestsLeaveOutWhatIsNotSet()
    {
        Assert.Equal("""{"platform":"p","inviteUid":0}""", QevUtils.O2J(new Role_Login { platform = "p" }));
        Assert.Equal("", QevUtils.D2O<Login_AuthUserR>(QevUtils.O2D(new Role_Ping()))!.roleToken);
    }

    [Fact]
    public void EveryCommandIsFoundByItsName()
    {
        var command = CommandTable.Find("battlepass_confirmallreward")!;
        Assert.Equal(("BattlePass", "ConfirmAllReward", false, false), (command.Module, command.Action, command.Http, command.OneWay));
        Assert.Equal("login_sauth", Assert.Single(CommandTable.All, c => c.Http && c.Reply == typeof(Login_SAuthR)).Name);
        Assert.Equal("umail_newmailnotify", CommandTable.PushName<UMail_NewMailNotify>());
        // The full list: a new one-way command has to be added here.
        Assert.Equal(["role_disconnect", "uim_delconversation", "uim_sendmsg"], CommandTable.All.Where(one => one.OneWay).Select(one => one.Name).Order());
    }
}
