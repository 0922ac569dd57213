namespace Vantoria.Game.Battle.Skills;

/// <summary>Knows every skill manager, skill and effect that lives, by object id; all skills and effects hang below it.</summary>
public partial class QorSkillPoolManager : Component
{
    static QorSkillPoolManager? instance;

    // Walked in the order in which they were entered.
    internal readonly OrderedDictionary<int, QorSkillManager2> id2sm = [];
    internal readonly OrderedDictionary<int, QorSkill2> id2skill = [];
    internal readonly OrderedDictionary<int, QorParticleManager> id2pm = [];

    public enum ParticleStopMode
    {
        FadeOut = 0,
        Delete = 1,
    }

    public static QorSkillPoolManager Instance => Objects.Only(ref instance);

    public Transform myTransform => Transform;

    public void AddSkillManager(QorSkillManager2? sm) => throw new NotImplementedException();

    public void RemoveSkillManager(QorSkillManager2? sm) => throw new NotImplementedException();

    public QorSkillManager2? GetSkillManager(int id) => id2sm.GetValueOrDefault(id).Alive();

    public QorSkillManager2? GetSkillManager(string? smName) => throw new NotImplementedException();

    public QorBattleController2? GetBattleController(int id) => GetSkillManager(id)?.myBattleController.Alive();

    public QorAvatar? GetAvatar(int id) => GetSkillManager(id)?.myAvatar.Alive();

    public void AddSkill(QorSkill2? s) => throw new NotImplementedException();

    public void RemoveSkill(QorSkill2? s) => throw new NotImplementedException();

    public QorSkill2? GetSkill(int id) => throw new NotImplementedException();

    public void AddParticleManager(QorParticleManager? pm) => throw new NotImplementedException();

    public void RemoveParticleManager(QorParticleManager? pm) => throw new NotImplementedException();

    public QorParticleManager? GetParticleManager(int id) => id2pm.GetValueOrDefault(id).Alive();

    /// <summary>Those whose names begin so.</summary>
    public QorParticleManager[] GetParticleManagers(string? pname) => throw new NotImplementedException();
}
