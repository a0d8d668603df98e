#pragma once
#include <QString>

// The error of a run. A new message replaces the one before; an empty message clears the error.
class VERadizoError
{
public:
    void setError(QString const &message, int number = -1)
    {
        m_message = message;
        m_number = number;
    }
    bool error() const { return !m_message.isEmpty(); }
    bool isOK() const { return !error(); }
    QString errorMsg() const { return m_message; }
    int number() const { return m_number; }

private:
    int m_number = 0;
    QString m_message;
};
