#pragma once
#include <QPointer>
#include <QScreen>

// Gives scripts access to a screen. If the screen doesn't exist any more, its numbers are 0.
class VScreen : public QObject
{
    Q_OBJECT
public:
    VScreen(QScreen *pPantalla, QObject *pParent) : QObject(pParent), m_pPantalla(pPantalla) {}
    QScreen *GetScreen() const { return m_pPantalla; }

public slots:
    QString name() const { return m_pPantalla ? m_pPantalla->name() : QString(); }
    int availableWidth() const { return m_pPantalla ? m_pPantalla->availableSize().width() : 0; }
    int availableHeight() const { return m_pPantalla ? m_pPantalla->availableSize().height() : 0; }
    int availableVirtualWidth() const { return m_pPantalla ? m_pPantalla->availableVirtualSize().width() : 0; }
    int availableVirtualHeight() const { return m_pPantalla ? m_pPantalla->availableVirtualSize().height() : 0; }
    int width() const { return m_pPantalla ? m_pPantalla->size().width() : 0; }
    int height() const { return m_pPantalla ? m_pPantalla->size().height() : 0; }
    int virtualWidth() const { return m_pPantalla ? m_pPantalla->virtualSize().width() : 0; }
    int virtualHeight() const { return m_pPantalla ? m_pPantalla->virtualSize().height() : 0; }
    int depth() const { return m_pPantalla ? m_pPantalla->depth() : 0; }
    double devicePixelRatio() const { return m_pPantalla ? m_pPantalla->devicePixelRatio() : 0; }
    double logicalDotsPerInch() const { return m_pPantalla ? m_pPantalla->logicalDotsPerInch() : 0; }
    double logicalDotsPerInchX() const { return m_pPantalla ? m_pPantalla->logicalDotsPerInchX() : 0; }
    double logicalDotsPerInchY() const { return m_pPantalla ? m_pPantalla->logicalDotsPerInchY() : 0; }
    double physicalDotsPerInch() const { return m_pPantalla ? m_pPantalla->physicalDotsPerInch() : 0; }
    double physicalDotsPerInchX() const { return m_pPantalla ? m_pPantalla->physicalDotsPerInchX() : 0; }
    double physicalDotsPerInchY() const { return m_pPantalla ? m_pPantalla->physicalDotsPerInchY() : 0; }
    double refreshRate() const { return m_pPantalla ? m_pPantalla->refreshRate() : 0; }
    double physicalWidth() const { return m_pPantalla ? m_pPantalla->physicalSize().width() : 0; }      // millimetres
    double physicalHeight() const { return m_pPantalla ? m_pPantalla->physicalSize().height() : 0; }

private:
    QPointer<QScreen> m_pPantalla;
};
