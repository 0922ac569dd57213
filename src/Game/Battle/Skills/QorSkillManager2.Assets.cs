/*
 * Starts skills whose template may still have to be loaded. The public methods pack their values
 * into a SkillAttack and go through StartAssetSkill, which begins a routine that waits for the
 * bundle and then calls ExecSkill. They return nothing, because the skill may only exist some
 * frames later.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills;

// Starts a skill as soon as its bundle has been loaded.
public partial class QorSkillManager2
{
    public void ExecMainAssetSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            StartAssetSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public void ExecMainAssetSkill(string? skillpath) => StartAssetSkill(skillpath, true, new());

    public void ExecParallelAssetSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute,
        PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        StartAssetSkill(skillpath, false, pos, rot,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    public void ExecParallelAssetSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            StartAssetSkill(skillpath, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public void ExecParallelAssetSkill(string? skillpath) => StartAssetSkill(skillpath, false, new());

    /// <summary>
    /// Position and rotation are read now, not after loading: if the unit moves from Z 2 to Z 5
    /// meanwhile, ExecSkill still gets Z 2.
    /// </summary>
    void StartAssetSkill(string? path, bool main, in SkillAttack attack) =>
        StartAssetSkill(path, main, Transform.Position, Transform.Rotation, attack);

    void StartAssetSkill(string? path, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        // The warm-up copy and an empty path start no routine.
        if (!onceFlag && !string.IsNullOrEmpty(path))
            StartRoutine(StartLoadedSkill(path, main, position, rotation, attack));
    }

    /// <summary>
    /// The attack comes by value, since an iterator can't have in parameters.
    /// </summary>
    IEnumerator StartLoadedSkill(string path, bool main, Vector3 position, Quaternion rotation, SkillAttack attack)
    {
        var patches = QorPatchManager.Instance;
        // Keeps the template until the skill does so itself; goes with the routine, which may be stopped meanwhile.
        var holder = new SceneObject(path);
        try
        {
            if (!patches.IsDoneAssetBundleObject(path))
                yield return patches.WaitLoadAssetBundleObject(holder, path, false);
            // The template is asked for a second time in the new skill's name, before the holder
            // goes, so that it is never without a keeper. Without a template or a started skill,
            // that step is left out.
            if (patches.GetAssetBundleObject(holder, path) is SceneObject template
                && ExecSkill(template, main, position, rotation, attack) is { } skill)
                patches.GetAssetBundleObject(skill, path);
        }
        finally
        {
            Destroy(holder);
        }
    }
}
