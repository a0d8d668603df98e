#pragma once
#include "shell/widgets/vcwidgetregla.h"
#include <QPointer>
#include <QSplitter>

class QLabel;
class VCMapObjeto;
class VCTrackerContenedor;

// Marks how far the leader of a tracker reaches.
class VCWidgetReglaInforme : public VCWidgetRegla
{
public:
    VCWidgetReglaInforme(Qt::Orientation orientacion, QWidget *pParent);
    void SetTrackerContenedor(VCTrackerContenedor *pTracker);        // or none

private:
    void OnTrackerLiderChanged();

    QPointer<VCTrackerContenedor> m_pTracker;
};

// A section with its title and its rulers. Its handle sets the section's width; what lies right of that is empty.
class VCWidgetSeccionInforme : public QSplitter
{
    Q_OBJECT
public:
    VCWidgetSeccionInforme(VCMapObjeto *pSeccion, bool bReglaArriba, QWidget *pParent);

    VCMapObjeto *GetSeccion() const;
    VCTrackerContenedor *GetTracker() const { return m_pTracker; }
    VCWidgetReglaInforme *GetReglaArriba() const { return m_pReglaArriba; }  // null but in the first section

    void ActualizaSeccion(bool bRecrear);                // from its object; else only its size
    QSize CalculaSizeContenido() const;                  // left of the handle
    void PonAncho(int nTotal);
    void MuestraFoco(bool bFoco);

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    QWidget *m_pIzquierda;                               // all are children
    QLabel *m_pTitulo;
    VCWidgetReglaInforme *m_pReglaArriba;
    VCWidgetReglaInforme *m_pReglaIzquierda;
    VCTrackerContenedor *m_pTracker;
};
