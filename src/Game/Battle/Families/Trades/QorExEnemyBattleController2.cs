/*
 * Picks an enemy's attack from sets of conditions. GetNromalSkillSequenceCount chooses a row of
 * skills and keeps it in nowSkillSet, and GoNormalSkillSequence then plays its entries by number,
 * so the count must be asked for first. Before each entry is played, checkSwitchSkill may exchange
 * it. Resume and Recovery write and read back the State of each set.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Chooses its attacks by conditions: the first set that holds gives a row of skills, and some of these may be exchanged.</summary>
public class QorExEnemyBattleController2 : QorRevivalEnemyBattleController
{
    public QorExNormalSkillSet[] exNormalSkillSets = [];
    public QorExSwitchSkill[] exSwitchSkillSets = [];

    /// <summary>Skills of the present attack.</summary>
    [Passing]
    QorExNormalSkills? nowSkillSet;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        // Used for its keys, so that a skill named in several sets is listed once.
        var names = new Dictionary<string, int>();
        foreach (var set in exNormalSkillSets)
            set.GetAssetBundleNames(names);
        foreach (var exchange in exSwitchSkillSets)
            exchange.GetAssetBundleNames(names);
        abnames.AddRange(names.Keys);
    }

    /// <summary>
    /// Despite its name this writes: each State goes to the resume store, and Recovery reads it.
    /// </summary>
    public override void Resume(string key)
    {
        base.Resume(key);
        // Keys are built from the position, as in "e1attacks0" for key "e1" and the first set, so
        // the order of the sets must stay the same between writing and reading.
        for (var i = 0; i < exNormalSkillSets.Length; i++)
            QorBattleResume.Instance.Alive()?.SetString(OrderKey(key, i), exNormalSkillSets[i].State);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        // Without a store or a saved value the State becomes an empty string.
        for (var i = 0; i < exNormalSkillSets.Length; i++)
            exNormalSkillSets[i].State = QorBattleResume.Instance.Alive()?.GetString(OrderKey(key, i)) ?? "";
    }

    /// <summary>
    /// Chooses afresh and plays the first entry, without touching nowSkillSet and without an
    /// exchange.
    /// </summary>
    public override void GoNormalSkill() => Go(choiceSkillSet()?.GetSkillSequenceAssetName(0));

    /// <summary>Another skill may follow.</summary>
    internal override bool LetsOthersStrike(float inSeconds) => false;

    public override int GetNromalSkillSequenceCount()
    {
        nowSkillSet = choiceSkillSet();
        return nowSkillSet?.GetSkillSequenceCount() ?? 0;
    }

    /// <summary>
    /// Before any row is chosen the name is null, and Go then plays nothing.
    /// </summary>
    public override void GoNormalSkillSequence(int sequenceNo) => Go(checkSwitchSkill(nowSkillSet?.GetSkillSequenceAssetName(sequenceNo)));

    /// <summary>
    /// If no set holds, the first one is used all the same; null comes only from an empty list or
    /// from the set itself.
    /// </summary>
    public QorExNormalSkills? choiceSkillSet() =>
        (Array.Find(exNormalSkillSets, checkExecNormalSkillSets) ?? exNormalSkillSets.FirstOrDefault()) is { } set
            ? set.GetSkillSet(set.ChoiceSkillIndex()) : null;

    /// <summary>
    /// A set without conditions always holds, so sets placed after it are not reached.
    /// </summary>
    bool checkExecNormalSkillSets(QorExNormalSkillSet exset) => Array.TrueForAll(exset.aiSet ?? [], ai => CheckAIStatus(ai.aiType, ai.aiParameter));

    /// <summary>
    /// The first matching exchange wins and its result is not looked up again: with A to B and B to
    /// C, A becomes B. Without a match the skill stays as it is.
    /// </summary>
    public string? checkSwitchSkill(string? skillpath) => string.IsNullOrEmpty(skillpath) ? skillpath
        : Array.Find(exSwitchSkillSets,
            exchange => exchange.skillSwitchBefore == skillpath && CheckAIStatus(exchange.skillSwitchType, exchange.skillSwitchParameter))
            ?.skillSwitchAfter ?? skillpath;

    static string OrderKey(string key, int set) => $"{key}attacks{set}";

    void Go(string? skill)
    {
        if (!string.IsNullOrEmpty(skill))
            goSkill(skill, true, false);
    }
}
