/*
 * Shows the lyrics of the song that plays as background music, in waves of type HatsuneMiku.
 * FrameStep calls FindSong each frame until it has both the audio source and the stage's lyric
 * data, and from then on compares the lyric index at the music's time with the last one. Each
 * change restarts ChangeNextLyric, which swaps the words behind a fade. ShowLabel slides the line
 * in or out; after sliding out, Init clears the song, so it is looked up anew.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>The line of a song below the wave's name.</summary>
public partial class QorSubWaveLabelGUI : Component
{
    public Label? textLabel;
    public PositionTween? tweenPos;

    /// <summary>The title swells.</summary>
    public ScaleTween? tweenScale;

    /// <summary>Between two lines.</summary>
    public AlphaTween? tweenAlpha;

    /// <summary>Hidden and visible positions, for an upright and a wide screen.</summary>
    public Vector3 fromPos_V, toPos_V, fromPos_H, toPos_H;

    Vector3 nowFromPos, nowToPos;
    bool isViewing, ready;
    AudioSource? waveBGM;
    QorLyricDataStore? lyricDataStore;

    /// <summary>−1 for none.</summary>
    int lyricIndex = -1;

    int titleIndex;

    public bool IsViewing => isViewing;

    /// <summary>
    /// Index −1 matches no title, so nothing swells before the first line. A missing store counts
    /// as having a title.
    /// </summary>
    bool ShowsTitle => lyricIndex == titleIndex && lyricDataStore.Alive()?.NoTitle != true;

    protected override void FrameStep()
    {
        if (QorBattleManager.Instance.Alive()?.IsBattleWaveType(BattleWaveType.HatsuneMiku) != true)
            return;
        if (!ready)
        {
            FindSong();
        }
        else if (waveBGM.Alive() is { } music && lyricDataStore.Alive() is { } song
            && song.GetLyricIndex(music.Time) is var index && index != lyricIndex)
        {
            // Stored before the routine starts, because ChangeNextLyric reads it only after its
            // fade. Stopping the routine by name keeps two quick changes from overlapping.
            lyricIndex = index;
            StopRoutine(nameof(ChangeNextLyric));
            StartRoutine(nameof(ChangeNextLyric), ChangeNextLyric());
        }
        if (waveBGM == null)
            ready = false;
    }

    public void Init()
    {
        // Has to come first: it sets nowFromPos, which is used two lines below.
        TakePlaces(QorSceneManager.IsUpright);
        textLabel.Alive()?.Text = "";
        Transform.LocalPosition = nowFromPos;
        tweenPos.Alive()?.Reset();
        (ready, waveBGM, lyricDataStore, lyricIndex) = (false, null, null, -1);
    }

    public void ChangeScreenRotation(QorBattleGUIBase.ScreenRotation screenRotation)
    {
        TakePlaces(screenRotation != QorBattleGUIBase.ScreenRotation.H);
        // Jumps to the end of the slide, even in the middle of one.
        Transform.LocalPosition = isViewing ? nowToPos : nowFromPos;
    }

    public void ShowLabel(bool enable) => StartRoutine(Move(enable));

    void TakePlaces(bool upright)
    {
        (nowFromPos, nowToPos) = upright ? (fromPos_V, toPos_V) : (fromPos_H, toPos_H);
        if (tweenPos != null)
            (tweenPos.From, tweenPos.To) = (nowFromPos, nowToPos);
    }

    IEnumerator Move(bool enable)
    {
        isViewing = enable;
        if (tweenScale != null)
            tweenScale.Enabled = false;
        if (tweenPos != null)
        {
            tweenPos.Method = enable ? TweenMethod.EaseOut : TweenMethod.Linear;
            tweenPos.Restart(enable);
            yield return Wait.Seconds(tweenPos.Duration);
        }
        // Clears only after the slide, so that the words stay readable while they leave.
        if (!enable)
            Init();
        else if (ShowsTitle)
            tweenScale.Alive()?.Play();
    }

    void FindSong()
    {
        titleIndex = 0;
        textLabel.Alive()?.Text = "";
        var sounds = QorSoundManager2.Instance;
        waveBGM = sounds.Alive()?.getAudioSource(sounds.MainBgmID);
        // Leaves ready false, so the next frame searches again.
        if (waveBGM == null || QorBattleManager.Instance.Alive()?.nowStageObject.Alive() is not { } stage
            || stage.Get<QorLyricDataStore>() is not { } song)
            return;
        lyricDataStore = song;
        titleIndex = stage.Get<QorLyricDataStoreTitleSetting>()?.titleIndex ?? 0;
        ready = true;
    }

    IEnumerator ChangeNextLyric()
    {
        if (tweenAlpha != null)
        {
            tweenAlpha.Play();
            yield return Wait.Seconds(tweenAlpha.Duration);
        }
        // An index outside the list, −1 included, gives an empty line.
        textLabel.Alive()?.Text = lyricDataStore.Alive()?.lyricDatas.ElementAtOrDefault(lyricIndex)?.Words ?? "";
        if (tweenScale != null)
        {
            // A disabled tween stops in mid-swell, hence the return to normal size for lines other
            // than the title.
            tweenScale.Enabled = ShowsTitle;
            if (!ShowsTitle)
                tweenScale.Transform.LocalScale = Vector3.One;
        }
        tweenAlpha.Alive()?.Play(false);
    }
}
