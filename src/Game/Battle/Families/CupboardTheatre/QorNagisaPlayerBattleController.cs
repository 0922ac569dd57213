using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Stub: Stops in flight, tears a strip of tickets into one kind of birds, and then plays the skill of his trade.</summary>
public class QorNagisaPlayerBattleController : Puppet
{
    /// <summary>Share of his speed that remains when he is tapped in the air.</summary>
    public float tapVelocityPower = 0.05f;

    public string pyotrTapMainSkillName = "", pyotrAttackMainSkillName = "";

    /// <summary>Kinds of birds; each attack draws another one than the last.</summary>
    public PyotrSkill[] pyotrSkills = [];

    public float attackEndWaitTime;

    /// <summary>The kind that he tore last.</summary>
    [Passing]
    int torn;

    protected override IEnumerable<IEnumerator> Scenes()
    {
        yield return TearTickets();
        yield return StrikeAsAlways();
        yield return Fall();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [.. pyotrSkills.SelectMany(birds => birds.skills)]);
    }

    IEnumerator TearTickets()
    {
        SetWeapon(true);
        setVadiroGravity(!IsVadiroTapSkill(), IsVadiroTapSkill() ? tapVelocityPower : 0);
        FixedLeftRightTransform();
        yield return waitHitStop();
        var tears = Play(IsVadiroTapSkill() ? pyotrTapMainSkillName : pyotrAttackMainSkillName);
        if (pyotrSkills.Length > 0)
        {
            torn = (torn + Rand.Range(1, pyotrSkills.Length)) % pyotrSkills.Length;
            goSkill(Now(pyotrSkills[torn].skills), false, false);
        }
        yield return tears;
    }

    IEnumerator StrikeAsAlways()
    {
        Attack.StandStill();
        yield return Play(Now(IsVadiroTapSkill() ? tapSkillNames ?? [] : [.. normalSkillNames]));
    }

    IEnumerator Fall()
    {
        setVadiroGravity(true, 0);
        yield return waitTime(attackEndWaitTime);
    }

    public class PyotrSkill
    {
        /// <summary>By skill level.</summary>
        public string[] skills = [];
    }
}
