/*
 * Keeps the hit points of one group of parts and passes changes of display, mode, colour and death
 * on to each part. InitHp must run before IsDead is meaningful, since hit points start at 0. A
 * group without parts is allowed: the calls then do nothing.
 */
namespace Vantoria.Game.Battle.Units.Records;

/// <summary>A group of breakable parts with hit points of its own.</summary>
public partial class QorPartsStatusData2
{
    public float hpMaxPower;

    /// <summary>0: the most hit points.</summary>
    public float baseHpPower;

    public QorPartsObjectData2[]? partsObjects;

    /// <summary>Played when the group breaks.</summary>
    public string? destructDamageSkillName;

    /// <summary>The parts die with the group; otherwise they only stop hitting and being hit.</summary>
    public bool callDeadModeIfParentDead;

    internal float hpPower;

    public void GetAssetBundleNames(List<string> abnames)
    {
        // A missing skill name goes in as an empty string, so the list can hold empty entries.
        abnames.Add(destructDamageSkillName ?? "");
        foreach (var part in partsObjects ?? [])
            part.GetAssetBundleNames(abnames);
    }

    /// <summary>
    /// The base value wins over the maximum: base 300 with maximum 500 gives 300 for both. With
    /// base 0 the maximum of 500 is stored as the base, so a later call refills to the same value.
    /// </summary>
    public void InitHp()
    {
        if (baseHpPower == 0)
            baseHpPower = hpMaxPower;
        hpMaxPower = hpPower = baseHpPower;
    }

    /// <summary>
    /// A fraction below one point, such as 0.4, counts as dead.
    /// </summary>
    public bool IsDead() => hpPower < 1;

    /// <summary>
    /// The parameter hides the field of the same name, so the caller's choice decides here.
    /// </summary>
    public void Dead(bool callDeadModeIfParentDead)
    {
        foreach (var part in partsObjects ?? [])
            part.Dead(callDeadModeIfParentDead);
    }

    public void SetDisplay(bool sw, bool linkcollider)
    {
        foreach (var part in partsObjects ?? [])
            part.SetDisplay(sw, linkcollider);
    }

    public void SetNowMode(CharaMode mode)
    {
        foreach (var part in partsObjects ?? [])
            part.SetNowMode(mode);
    }

    public void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        foreach (var part in partsObjects ?? [])
            part.SetAlphaAnimation(alpha, animeTime, no2);
    }

    public void SetColor(string name, Color col, float animeTime)
    {
        foreach (var part in partsObjects ?? [])
            part.SetColor(name, col, animeTime);
    }

    public void SetColorPingPong(string name, Color cola, Color colb, float animeTime)
    {
        foreach (var part in partsObjects ?? [])
            part.SetColorPingPong(name, cola, colb, animeTime);
    }

    public void SetEdgeColor(string name, Color col, float animeTime) => SetColor(name, col, animeTime);

    public void SetEdgeColorPingPong(string name, Color cola, Color colb, float animeTime) => SetColorPingPong(name, cola, colb, animeTime);

    /// <summary>
    /// Switches the part's whole scene object; parts without a living controller are skipped.
    /// </summary>
    public void SetActive(bool sw)
    {
        foreach (var part in partsObjects ?? [])
            part.GetBattleController()?.Object.SetActive(sw);
    }

    public void ChangePartsVisible(bool sw, int partsIndex)
    {
        // The cast turns a negative index into a huge number, so one comparison rejects both ends.
        if (partsObjects is { } parts && (uint)partsIndex < parts.Length)
            parts[partsIndex].ChangeVisible(sw);
    }
}
