using System.Collections;

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Companions climb here for coins. What is bought counts at once, and the server hears of it before the player has left, or the program rests or ends.</summary>
public abstract class TrainingScreen : RoomScreen
{
    public Label Gold;

    /// <summary>The trained companion.</summary>
    public RoomFigure Figure;
    public FigureHops Hops;

    /// <summary>Tells what a companion has learned or got.</summary>
    public RaisedMessage raised;

    /// <summary>That can still be spent.</summary>
    internal long NowGold => Books.NowGold;

    internal abstract Trainee Member { get; }

    /// <summary>There are others to go on to.</summary>
    internal abstract bool CanLeaf { get; }

    private protected TrainingBooks Books => field ??= new(this, Refresh);

    /// <summary>What the card tells about him.</summary>
    private protected abstract TrainingFrame Frame { get; }

    /// <summary>To the next companion; after the last comes the first.</summary>
    internal abstract void Leaf(int by);

    /// <summary>The shown companion climbs to a level whose price has been settled.</summary>
    internal void FinLevelUpNPC(int level, long price)
    {
        var member = Member;
        var (before, skill, weapon) = (member.Level, member.SkillLevelAt(member.Level), member.Weapon);
        if (level <= before || price > NowGold)
            return;
        Books.Bill.AddLevels(member.JobID, level - before, price);
        member.Level = level;
        Gold.Text = $"{NowGold:N0}";
        Frame.Settle(before);
        StartRoutine(Rejoice(member, level - before, skill, weapon));
    }

    internal void Tell(TrainingPrice.Limit limit) => Say((int)limit, $"{Run.NPCLvUpperLimit}");

    protected override void PauseStep(bool paused)
    {
        if (paused)
            Books.Send();
    }

    /// <summary>The server has taken over what was bought: an evolved companion may have another id now.</summary>
    protected abstract void Refresh();

    /// <summary>He has climbed. What else that has brought is told when he stands again.</summary>
    IEnumerator Rejoice(Trainee member, int levels, int oldSkill, int oldWeapon)
    {
        var time = Hops.Hop(levels);
        var (skill, weapon) = (member.SkillLevelAt(member.Level), Rules.GetNPCWeapon(member.JobID, member.Level));
        if (skill == oldSkill && weapon == oldWeapon)
            yield break;
        Rest(time);
        yield return Wait.Seconds(time);
        raised.Show(member, weapon != oldWeapon ? weapon : 0, skill != oldSkill ? skill : 0);
    }
}
