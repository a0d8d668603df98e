#pragma once
#include <QString>

// For enumerations that are stored as words: word n of the list stands for value n.

template <size_t N>
int wordToIndex(char const *const (&words)[N], QString const &word, int otherwise, Qt::CaseSensitivity sensitivity = Qt::CaseSensitive)
{
    for (size_t i = 0; i < N; i++) {
        if (word.compare(QLatin1String(words[i]), sensitivity) == 0)
            return int(i);
    }
    return otherwise;
}

template <size_t N>
QString indexToWord(char const *const (&words)[N], int index, char const *otherwise = "")
{
    return QLatin1String(size_t(index) < N ? words[index] : otherwise);
}
