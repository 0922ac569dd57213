/*
 * Answers questions about one worn set: its body, its renderers and size, and the skills that its
 * things bring. Renderers come from the body's own array, from the clothes and from
 * EquipRenderers, which gathers them in a shared buffer. The questions about skills walk equip2obj
 * in its order through FirstEquip, and those for names reach it through FirstName.
 * SetAvatarRequest leaves the body and new entries null until ChangeEquip fills them, so the
 * answers here allow for null.
 */
namespace Vantoria.Game.Figures;

// Renderers and parts of the model, and the skills of its equipment.
public partial class QorAvatarRequest
{
    readonly List<Renderer> equipRenderers = [], renderersOfOne = [];

    public QorAvatarBody? GetAvatarBody() => bodyScr.Alive();

    public string GetBodyAssetName() => bodyAssetName;

    public string?[] GetEquipAssetNames() => equipAssetNames;

    public Transform? GetNode(string? nodename) => bodyScr.Alive()?.GetNode(nodename);

    /// <summary>Clothes stand for the body.</summary>
    int GetBodyRendererCount() => equipSkinRenderers.Count > 0 ? equipSkinRenderers.Count : bodyScr.Alive()?.myRenderers.Length ?? 0;

    public Renderer? GetBodyRenderer(int index)
    {
        if (index < 0)
            return null;
        // An index past the clothes is not shifted: with 2 clothes and 5 renderers on the body,
        // index 1 gives the second piece of clothing and index 3 gives own[3].
        if (index < equipSkinRenderers.Count)
            return equipSkinRenderers[index].Alive();
        var own = BodyRenderers;
        return index < own.Length ? own[index].Alive() : null;
    }

    /// <summary>The body's own renderers, including empty entries, then those of all equipment.</summary>
    public List<Renderer?> GetRendererList() => [.. BodyRenderers, .. EquipRenderers()];

    /// <summary>The largest extent in the world, at least 1.</summary>
    public float GetModelSize()
    {
        // Without a body the measure starts at 1: a weapon of size 0.5 leaves it there, one of 3.5
        // raises it to 3.5.
        var size = bodyScr.Alive()?.GetModelSize() ?? 1;
        foreach (var renderer in EquipRenderers())
            size = Math.Max(size, QorAvatarBody.LargestSide(renderer));
        return size;
    }

    Renderer?[] BodyRenderers => bodyScr.Alive()?.myRenderers ?? [];

    /// <summary>Renderers of active equipment. The list is reused by the next call.</summary>
    List<Renderer> EquipRenderers()
    {
        equipRenderers.Clear();
        for (var i = 0; i < equip2obj.Count; i++)
        {
            // An entry stays null until its asset has been put on, so a set that is still loading
            // adds nothing.
            if (equip2obj.GetAt(i).Value is not { } worn || !worn.Active)
                continue;
            // Relies on GetAllBelow replacing what the buffer held, as nothing here empties it
            // between two things.
            worn.GetAllBelow(renderersOfOne);
            equipRenderers.AddRange(renderersOfOne);
        }
        return equipRenderers;
    }

    public SceneObject? GetNormalEquipObject() => FirstEquip<QorAvatarNormalEquip>(_ => true)?.Object;

    public bool IsEquipAntiAirWeapon() =>
        FirstEquip<QorAvatarNormalExSkillEquip>(equip => equip.ExtraEquipFeature == QorAvatarAdditionalData.ExEquipFeature.AntiAir) != null;

    /// <summary>Of the skill that a weapon brings; 0 without one.</summary>
    internal float SkillSight => FirstEquip<QorAvatarNormalEquip>(equip => equip.skillSight > 0)?.skillSight ?? 0;

    public string? GetTapSkillAssetName(int index) => FirstName<QorAvatarNormalEquip>(equip => equip.GetTapSkillAssetName(index));

    public string? GetNormalSkillAssetName(int index, bool rightDir) =>
        FirstName<QorAvatarNormalEquip>(equip => equip.GetNormalSkillAssetName(index, rightDir));

    public string? GetTapCriticalSkillAssetName(int index) =>
        FirstName<QorAvaterNormalEquipAdCritical>(equip => equip.GetTapCriticalSkillName(index));

    public string? GetCriticalNormalSkillAssetName(int index) =>
        FirstName<QorAvaterNormalEquipAdCritical>(equip => equip.GetNormalCriticalSkillName(index));

    public string? GetCriticalNormalSkillAssetNameforPreView(int index) =>
        FirstName<QorAvaterNormalEquipAdCritical>(equip => equip.GetNormalCriticalSkillNameForPreView(index));

    public string? GetExSkillName(int index, int exIndex) => FirstName<QorAvatarNormalEquip>(equip => equip.GetExSkillName(index, exIndex));

    /// <summary>
    /// Takes the first match in the order of equip2obj. Inactive things count too, unlike in
    /// EquipRenderers.
    /// </summary>
    T? FirstEquip<T>(Func<T, bool> fits) where T : Component
    {
        foreach (var worn in equip2obj.Values)
        {
            if (worn.Alive()?.Get<T>() is { } equip && fits(equip))
                return equip;
        }
        return null;
    }

    string? FirstName<T>(Func<T, string?> name) where T : Component
    {
        string? found = null;
        // The test keeps each name it tries, so the walk stops with the first usable one in found.
        FirstEquip<T>(equip => !string.IsNullOrEmpty(found = name(equip)));
        // When nothing fits, found holds the last answer: null and then "" ends here with "",
        // which becomes null.
        return string.IsNullOrEmpty(found) ? null : found;
    }
}
