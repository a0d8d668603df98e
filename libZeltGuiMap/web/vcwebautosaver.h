#pragma once
#include <QElapsedTimer>
#include <QTimer>

// Calls its parent's slot save() three seconds after the last of a run of changes, or at once when the run has lasted
// fifteen. The parent's destructor calls saveIfNeccessary().
class VCWebAutoSaver : public QObject
{
    Q_OBJECT
public:
    explicit VCWebAutoSaver(QObject *pParent);
    ~VCWebAutoSaver() override;

    void saveIfNeccessary();

public slots:
    void changeOccurred();

private:
    QTimer m_reloj;
    QElapsedTimer m_desdePrimerCambio;                       // invalid while all is saved
};
