using System.Collections;

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>
/// Trains companions for coins. Purchases count at once. They are sent to the server before the screen is left, and when the program is paused or
/// closed.
/// </summary>
public abstract class TrainingScreen : BorrowingRoom
{
    public Label Gold;

    /// <summary>The trained companion.</summary>
    public RoomFigure Figure;
    public FigureHops Hops;

    /// <summary>Shows a companion's new skill level or weapon.</summary>
    public RaisedMessage raised;

    /// <summary>The trained companion hops, and has news.</summary>
    bool hasNews;

    /// <summary>Coins that the player can still spend.</summary>
    internal long NowGold => Books.NowGold;

    internal abstract Trainee Member { get; }

    /// <summary>There are others to go on to.</summary>
    internal abstract bool CanLeaf { get; }

    private protected TrainingBooks Books => field ??= new(this, Refresh);

    /// <summary>The page of the shown companion.</summary>
    private protected abstract TrainingFrame Frame { get; }

    /// <summary>To the next companion; after the last comes the first.</summary>
    internal abstract void Leaf(int by);

    /// <summary>On the rug, with what he carries and has learned.</summary>
    public void ShowFigure() => Figure.ShowMember(Member.JobID, Trainee.InHand(Member.Weapon), Member.SkillLevelAt(Member.Level));

    /// <summary>Trains the shown companion to a level whose price is already calculated.</summary>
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
        Rest();
        StartRoutine(Rejoice(member, level - before, skill, weapon));
    }

    internal void Tell(TrainingPrice.Limit limit) => Say((int)limit, $"{Run.NPCLvUpperLimit}");

    /// <summary>Whoever is in a hurry hears the news before the companion has hopped his last.</summary>
    protected override void StepBack(bool byKey)
    {
        if (hasNews)
            Rest(0);
        else
            base.StepBack(byKey);
    }

    protected override void KeepChanges()
    {
        // Parties first: the bill may let a companion evolve, who then stands in them by another number.
        base.KeepChanges();
        Books.Send();
    }

    /// <summary>Called when the server has accepted the purchases: an evolved companion may have another id.</summary>
    protected abstract void Refresh();

    /// <summary>Plays the training, and then announces its further effects.</summary>
    IEnumerator Rejoice(Trainee member, int levels, int oldSkill, int oldWeapon)
    {
        var time = Hops.Hop(levels);
        var (skill, weapon) = (member.SkillLevelAt(member.Level), Rules.GetNPCWeapon(member.JobID, member.Level));
        if (skill == oldSkill && weapon == oldWeapon)
            yield break;
        hasNews = true;
        Rest(time);
        while (IsResting)
            yield return null;
        hasNews = false;
        ShowFigure();
        if (weapon != oldWeapon)
            Frame.UpdateFrame(member, isOther: false);
        raised.Show(member, weapon != oldWeapon ? weapon : 0, skill != oldSkill ? skill : 0);
    }
}
