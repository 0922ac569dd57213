namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The pieces that come with goods of the princess. One of them is always played on the map.</summary>
public class SpecialMusicList : SlidingDialog
{
    /// <summary>One row for each piece that an accessory can have.</summary>
    public QorBGMListMenu[] BGMListMenus = [];

    static QorSpecialItemBGMManager Music => QorSpecialItemBGMManager.Instance;

    internal void Show(int goods)
    {
        var names = QorSpecialItemBGMManager.NamesOf(goods);
        for (var i = 0; i < BGMListMenus.Length; i++)
            BGMListMenus[i].SetBGMName(names.ElementAtOrDefault(i));
        Mark();
        Open();
    }

    public void TapPlayBGM(SceneObject row)
    {
        var index = Array.FindIndex(BGMListMenus, piece => piece.Object == row);
        if (!CanTap || Music.nowChange || index < 0 || index == Music.NowBGMIndex)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Music.NowBGMIndex = index;
        Music.ReStartBGM();
        Mark();
    }

    public void TapClose()
    {
        if (CanTap)
            Close();
    }

    protected override void EnableStep() => QorSpecialItemBGMManager.startBGMEvent += Mark;

    protected override void DisableStep() => QorSpecialItemBGMManager.startBGMEvent -= Mark;

    void Mark()
    {
        for (var i = 0; i < BGMListMenus.Length; i++)
            BGMListMenus[i].UpdateMenuState(i == Music.NowBGMIndex);
    }
}
