using System.Collections;

namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>Cork: With the letter that is made for him he writes another ending, and has it in his bottle for all to see.</summary>
public class QorAlibabaSalujaPlayerBattleController : QorMagiPlayerBattleController
{
    /// <summary>Which parts of his dress are seen, without and with that letter.</summary>
    public List<bool> m_SkinnedMeshRenderersForDefault = [], m_SkinnedMeshRenderersForEquippedWeapon = [];

    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        InitializeSkinnedMeshRenderers();
    }

    public override void NotifyChangeEquip()
    {
        base.NotifyChangeEquip();
        InitializeSkinnedMeshRenderers();
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        InitializeSkinnedMeshRenderers();
        return base.NotifyBattleInitialize();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        InitializeSkinnedMeshRenderers();
    }

    /// <summary>After a defeat the party is dressed anew.</summary>
    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        InitializeSkinnedMeshRenderers();
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        InitializeSkinnedMeshRenderers();
    }

    void InitializeSkinnedMeshRenderers()
    {
        var seen = Held != null ? m_SkinnedMeshRenderersForEquippedWeapon : m_SkinnedMeshRenderersForDefault;
        for (var i = 0; i < seen.Count; i++)
            GetAvatar()?.GetNowEquip()?.SetActiveEquipSkinRenderers(i, seen[i]);
    }
}
