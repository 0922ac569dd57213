using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A gimmick of the moons: others may start its skills, and it may be there only from some level of the stage on.</summary>
public partial class QorFrontierGimmickBattleController : QorGimmickBattleController2
{
    const string TurnKey = "lea_y", RollKey = "lea_z";

    /// <summary>Skills that others start on it, by their place in the list.</summary>
    public string[] ExternalExecuteSkillNames = [];

    /// <summary>Whether the gimmick is enabled, by the level of the stage.</summary>
    public bool[] m_EnableByRank = [];

    /// <summary>There only with it.</summary>
    public SceneObject[] rankDrivenObj = [];

    public override void SetRankStatus(int rank)
    {
        base.SetRankStatus(rank);
        if (rank >= 1 && rank <= m_EnableByRank.Length)
            Object.SetActive(m_EnableByRank[rank - 1]);
        if (!Object.Active)
            return;
        foreach (var driven in rankDrivenObj)
            driven.Alive()?.SetActive(true);
    }

    public override void GoEnterSkill()
    {
        if (Object.Active)
            base.GoEnterSkill();
    }

    public virtual void GoDirectSkillFromOtherBC(int idx, bool isMain) =>
        GoDirectSkill(ExternalExecuteSkillNames.ElementAtOrDefault(idx), isMain, false);

    public override IEnumerator WaitForUpdatingByGimmickTurn()
    {
        const float longest = 20;
        for (var left = longest; IsSkillInterval() && left >= 0; left -= Time.Frame)
            yield return Wait.FrameEnd;
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(key + TurnKey, (int)Transform.LocalEuler.Y);
        QorBattleResume.Instance.Alive()?.SetInt(key + RollKey, (int)Transform.LocalEuler.Z);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            Transform.LocalEuler = new(Transform.LocalEuler.X, store.GetInt(key + TurnKey), store.GetInt(key + RollKey));
    }
}
