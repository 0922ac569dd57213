/*
 * Chooses the water height of a wave, applies heights to surfaces and boats, and counts which
 * players touch the water. NextLevel only stores its choice in nowWaterLevel; surfaces and boats
 * follow when a height is passed to UpdateNumaLevel. CreationStep has to set up the selector
 * before a level is chosen. Resume and Recovery carry the height, the selector's state and the
 * boats' places through a table, and must be given the same key prefix.
 */
namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>The water of one wave: its highest level, and the units in it.</summary>
public class QorNumaWaterLevel : Component
{
    /// <summary>
    /// Heights are stored as whole hundredths, cut off towards zero: 1.239 is saved as 123 and
    /// comes back as 1.23.
    /// </summary>
    const float Hundredths = 100;

    /// <summary>Heights in the world.</summary>
    public float numaStartWaterLevel;
    public float[] numaWaterLevels = [];
    public WaterLevelAlgorithm waterLevelAlgorithm;

    /// <summary>Visible surfaces of the water.</summary>
    public Transform[] numaWaterTransforms = [];

    /// <summary>Prepared.</summary>
    public QorFloatingObject[] floatingObjects = [];

    internal float nowWaterLevel;

    /// <summary>Number of water areas that a member touches, by its id.</summary>
    internal readonly Dictionary<int, int> id2hit = [];

    readonly QorIndexSelector levels = new();

    /// <summary>
    /// CreationStep casts these by number to the selector's SelectMode, so a changed number selects
    /// another mode.
    /// </summary>
    public enum WaterLevelAlgorithm
    {
        Loop = 0,
        Clamp = 1,
        Random1 = 2,
        Random2 = 3,
    }

    protected override void CreationStep()
    {
        nowWaterLevel = numaStartWaterLevel;
        levels.selectMode = (QorIndexSelector.SelectMode)waterLevelAlgorithm;
        levels.Init(numaWaterLevels.Length);
    }

    void editorSetup()
    {
        floatingObjects = GetAllBelow<QorFloatingObject>(inactive: true);
        foreach (var area in GetAllBelow<QorStageHitArea>(inactive: true))
            area.messageTarget = Object;
    }

    /// <summary>Place of the next level in a fixed order.</summary>
    protected int NextIndex => numaWaterLevels.Length == 0 ? 0 : (levels.selectIndex + 1) % numaWaterLevels.Length;

    /// <summary>
    /// Without levels the present height stays. Random2 draws a second time when the first level
    /// equals the present one, and takes that result even if it is equal again.
    /// </summary>
    public virtual float NextLevel()
    {
        if (numaWaterLevels.Length == 0)
            return nowWaterLevel;
        var level = numaWaterLevels[levels.ChoiceIndex()];
        // The water may stand there already, before the first choice too: a turn without a flood would look broken.
        if (level == nowWaterLevel && waterLevelAlgorithm == WaterLevelAlgorithm.Random2)
            level = numaWaterLevels[levels.ChoiceIndex()];
        return nowWaterLevel = level;
    }

    public void UpdateNumaLevel(float level)
    {
        foreach (var surface in numaWaterTransforms)
        {
            if (surface != null && surface.Position.Y != level)
                surface.Position = surface.Position with { Y = level };
        }
        // Boats only learn the level here; each moves in its own PhysicsStep, which compares it
        // with the level it saw last.
        foreach (var boat in floatingObjects)
            boat.Alive()?.waterLevel = level;
    }

    // Areas call these by their names.

    void StageHitAreaEnterMessage(Collider other) => Touch(other, 1);

    void StageHitAreaExitMessage(Collider other) => Touch(other, -1);

    /// <summary>
    /// Counts touches because areas may overlap: after entering two and leaving one, a player still
    /// has 1 and stays listed; leaving the second removes the entry. Other units are ignored.
    /// </summary>
    void Touch(Collider other, int change)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(other.BodyId) is not { myUnitType: UnitType.Player } unit)
            return;
        var touches = id2hit.GetValueOrDefault(unit.GetID()) + change;
        if (touches > 0)
            id2hit[unit.GetID()] = touches;
        else
            id2hit.Remove(unit.GetID());
    }

    public virtual void Resume(JsonTable ht, string key)
    {
        ht[key + "nowWaterLevel"] = (int)(nowWaterLevel * Hundredths);
        ht[key + "nowNumaWaterLevelIndex"] = levels.selectIndex;
        ht[key + "numaWaterLevelOrder"] = levels.State;
        // A boat that is gone is written as 0, so that the later heights keep their places in the
        // list.
        ht[key + "floatingObjectsY"] = string.Join(',',
            floatingObjects.Select(boat => (int)((boat.Alive()?.Transform.Position.Y ?? 0) * Hundredths)));
    }

    public virtual void Recovery(JsonTable ht, string key)
    {
        // Without a saved height, everything stays as CreationStep left it.
        if (!ht.ContainsKey(key + "nowWaterLevel"))
            return;
        nowWaterLevel = ht.Int(key + "nowWaterLevel") / Hundredths;
        levels.selectIndex = ht.Int(key + "nowNumaWaterLevelIndex");
        levels.State = ht.Text(key + "numaWaterLevelOrder") ?? "";
        var heights = (ht.Text(key + "floatingObjectsY") ?? "").Split(',');
        // Heights belong to boats by their order in floatingObjects, so that order must not change
        // between saving and loading. Surplus entries on either side are ignored.
        for (var i = 0; i < floatingObjects.Length && i < heights.Length; i++)
        {
            if (int.TryParse(heights[i], out var height))
                floatingObjects[i].Alive()?.FixedWaterLevel(height / Hundredths);
        }
    }
}
