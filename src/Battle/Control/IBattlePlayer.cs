namespace Fair.Game.Battle.Control;

/// <summary>What the player brings along from outside the run, and how he wants to play it.</summary>
public interface IBattlePlayer
{
    eBattleMode Mode { get; }

    /// <summary>The waves of this mode by their numbers, from 1 without a gap.</summary>
    IReadOnlyDictionary<int, WaveInfoData> Waves { get; }

    /// <summary>The highest wave cleared in this mode before this run.</summary>
    int BestWave { get; }

    /// <summary>0 to 10: quiet help of the slot machine after failed runs.</summary>
    int CorrectionLevel { get; }

    /// <summary>Level by artifact id; 0 for those not owned yet.</summary>
    IReadOnlyDictionary<int, int> ArtifactLevels { get; }

    /// <summary>The first battle is explaining itself. What the home explains is no matter of a run.</summary>
    bool IsTutorialRunning { get; }

    /// <summary>The step of the first battle's lesson; 0 when it is not on.</summary>
    int TutorialStep { get; }

    /// <summary>What the lesson wants of the run now.</summary>
    LessonStep Lesson => LessonScript.At(TutorialStep);

    /// <summary>0 for a unit that is not owned.</summary>
    int GetUnitLevel(int inUnitId);

    /// <summary>The lesson goes on.</summary>
    void ConfirmTutorialStep();

    /// <summary>The lesson goes on if this is what it waits for.</summary>
    void TellLesson(eLessonEnd inEvent)
    {
        if (Lesson.End == inEvent && inEvent != eLessonEnd.Page) ConfirmTutorialStep();
    }
}
