namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Puts a background behind the battle, or takes it away. Some waves have others.</summary>
public class QorSkillCameraBgElement : QorSkillBaseElement2
{
    /// <summary>Id by which the background is removed again.</summary>
    public int bgID;

    public Mode bgMode;
    public SceneObject? bgPrefab;

    /// <summary>Asset that is loaded when there is no template.</summary>
    public string bgPrefabAssetName = "";

    /// <summary>Seconds.</summary>
    public float dispTime = 3;

    public List<SpecialStageBg> specialStageBgList = [];

    /// <summary>Removes the background when the skill ends.</summary>
    public bool enableEndCameraBgAtEnd;

    public enum Mode
    {
        BgOn = 0,
        BgOff = 1,

        /// <summary>Ends all backgrounds except those that outlast a skill.</summary>
        BgAllOff = 2,
        BgOnNoneOtherRunning = 3,
    }

    static Qor2DCameraController? BattleCamera => QorBattleManager.Instance.Alive()?.battleCameraScr.Alive();

    public override void GetAssetBundles(List<string> list)
    {
        list.Add(bgPrefabAssetName);
        foreach (var special in specialStageBgList)
            list.Add(special.bgPrefabAssetName);
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || BattleCamera is not { } camera)
            return;
        if (bgMode == Mode.BgOff)
            camera.EndCameraBg(bgID);
        else if (bgMode == Mode.BgAllOff)
            camera.EndAllCameraBg(true);
        else if (bgMode == Mode.BgOn || !camera.CheckCameraBgRunning())
            setCameraBg(camera, SpecialOfWave() ?? new() { bgPrefab = bgPrefab, bgPrefabAssetName = bgPrefabAssetName, dispTime = dispTime });
    }

    public override void EndElement()
    {
        base.EndElement();
        if (enableEndCameraBgAtEnd)
            BattleCamera?.EndCameraBg(bgID);
    }

    SpecialStageBg? SpecialOfWave()
    {
        var battle = QorBattleManager.Instance;
        return specialStageBgList.Find(special => special.stageId == battle.nowStageID && special.waveId == battle.nowWaveIndex + 1);
    }

    void setCameraBg(Qor2DCameraController camera, SpecialStageBg choice)
    {
        var template = choice.bgPrefab.Alive();
        if (template == null && !string.IsNullOrEmpty(choice.bgPrefabAssetName))
            template = QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, choice.bgPrefabAssetName) as SceneObject;
        camera.StartCameraBg(template, bgID, choice.dispTime, GetTopSkillManager(), Transform.Position);
    }

    /// <summary>The background of one wave of a stage.</summary>
    public class SpecialStageBg
    {
        public int stageId;

        /// <summary>Number of the wave, from 1.</summary>
        public int waveId;

        public SceneObject? bgPrefab;
        public string bgPrefabAssetName = "";
        public float dispTime = 3;
    }
}
