#pragma once
#include <QElapsedTimer>
#include <QTimer>

// Calls the slot save() of its parent three seconds after the last change. If changes go on for fifteen seconds, the next
// one is saved at once. The parent's destructor must call saveIfNeccessary().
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
    QElapsedTimer m_desdePrimerCambio;                       // invalid without unsaved changes
};
