namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>Moves, fades, scales or turns its object along ramps that are given in frames, list by list.</summary>
public class QorCasinoFrameAnimation : Component
{
    /// <summary>Frames a second, whatever the game draws.</summary>
    public float ProcessFPS = 60;

    public bool startPlayFlag, isLoop;
    public int startAnimationNo;

    /// <summary>What becomes of the object's picture, or of the object, when a list has ended.</summary>
    public bool autoEnableFlag, autoDeleteFlag;

    /// <summary>False: the start value holds until the last frame.</summary>
    public bool isDelta = true;

    public Sprite? uiSprite;
    public Material? materialOffsetUV;
    public AnimationParameterList[] animList = [];

    AnimationParameter[] animParamList = [];
    bool[] ended = [];
    int playAnimNo, oldCount;
    float totalTime, delayCheckTime;

    public enum INTERFACEANIMATIONTYPE
    {
        NONE = 0,
        MOVE = 1,
        ALPHA = 2,
        SCALE = 3,
        ROTATE = 4,
        UI_SPRITE_ALPHA = 5,
        MATERIAL_OFFSET_UV = 6,
    }

    public bool IsPlay { get; private set; }

    protected override void StartStep()
    {
        if (startPlayFlag)
            Play(startAnimationNo);
    }

    protected override void FrameStep() => UpdateProcess(Time.Frame);

    public void Play(int playNo)
    {
        if (animList.Length == 0)
            return;
        Enable(true);
        if (Array.Find(animList, list => list.id == playNo) is { } found)
            (animParamList, delayCheckTime) = (found.list, found.delay);
        ended = new bool[animParamList.Length];
        (playAnimNo, oldCount, totalTime, IsPlay) = (playNo, -1, 0, true);
        UpdateProcess(0);
    }

    public void Stop()
    {
        IsPlay = false;
        if (autoEnableFlag)
            Enable(false);
        if (autoDeleteFlag)
            Destroy(Object);
    }

    public void Enable(bool flag)
    {
        if (Get<MeshRenderer>() is { } picture)
            picture.Enabled = flag;
    }

    public void UpdateProcess(float deltaTime)
    {
        if (!IsPlay || (delayCheckTime -= deltaTime) > 0)
            return;
        var frame = (int)((totalTime += deltaTime) * ProcessFPS);
        if (frame == oldCount)
            return;
        for (var i = 0; i < animParamList.Length; i++)
        {
            var ramp = animParamList[i];
            // A long frame may jump over a whole ramp: what counts is where it ends.
            if (ended[i] || frame < ramp.startFrame)
                continue;
            ended[i] = frame >= ramp.endFrame;
            SetParameter(ramp.type, ended[i] ? ramp.end : isDelta ? Delta(frame, ramp) : ramp.start);
        }
        oldCount = frame;
        if (!Array.TrueForAll(ended, one => one))
            return;
        if (isLoop)
            Play(playAnimNo);
        else
            Stop();
    }

    static Vector3 Delta(int frameCount, AnimationParameter ramp) =>
        Maths.LerpFree(ramp.start, ramp.end, (frameCount - ramp.startFrame) / (float)(ramp.endFrame - ramp.startFrame));

    void SetParameter(INTERFACEANIMATIONTYPE type, Vector3 value)
    {
        switch (type)
        {
            case INTERFACEANIMATIONTYPE.MOVE:
                Transform.LocalPosition = value;
                break;
            case INTERFACEANIMATIONTYPE.ALPHA when Get<MeshRenderer>() is { Material: { } material }:
                material.Color = material.Color with { A = value.X };
                break;
            case INTERFACEANIMATIONTYPE.SCALE:
                Transform.LocalScale = new(value.X, value.Y, 1);
                break;
            case INTERFACEANIMATIONTYPE.ROTATE:
                Transform.Euler = value;
                break;
            case INTERFACEANIMATIONTYPE.UI_SPRITE_ALPHA when uiSprite != null:
                uiSprite.Color = uiSprite.Color with { A = value.X };
                break;
            case INTERFACEANIMATIONTYPE.MATERIAL_OFFSET_UV when materialOffsetUV != null:
                materialOffsetUV.SetOffset("_MainTex", new(value.X, value.Y));
                break;
        }
    }

    /// <summary>One ramp: from the first frame up to the last, which already has the end value.</summary>
    public class AnimationParameter
    {
        public INTERFACEANIMATIONTYPE type;
        public int startFrame, endFrame;
        public Vector3 start, end;
    }

    public class AnimationParameterList
    {
        public int id;

        /// <summary>Seconds before its first frame.</summary>
        public float delay;

        public AnimationParameter[] list = [];
    }
}
