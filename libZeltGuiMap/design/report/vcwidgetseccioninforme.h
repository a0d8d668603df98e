#pragma once
#include "shell/widgets/vcwidgetregla.h"
#include <QPointer>
#include <QSplitter>

class QLabel;
class VCMapObjeto;
class VCTrackerContenedor;

// Ruler that marks the position of the selection's leader (see VCWidgetTrackerGestor).
class VCWidgetReglaInforme : public VCWidgetRegla
{
public:
    VCWidgetReglaInforme(Qt::Orientation orientacion, QWidget *pParent);
    void SetTrackerContenedor(VCTrackerContenedor *pTracker);        // may be null

private:
    void OnTrackerLiderChanged();

    QPointer<VCTrackerContenedor> m_pTracker;
};

// A section with its title and rulers. Dragging its handle changes the section's width.
// The area to the right of the handle is empty.
class VCWidgetSeccionInforme : public QSplitter
{
    Q_OBJECT
public:
    VCWidgetSeccionInforme(VCMapObjeto *pSeccion, bool bReglaArriba, QWidget *pParent);

    VCMapObjeto *GetSeccion() const;
    VCTrackerContenedor *GetTracker() const { return m_pTracker; }
    VCWidgetReglaInforme *GetReglaArriba() const { return m_pReglaArriba; }  // null except in the first section

    void ActualizaSeccion(bool bRecrear);                // true: creates the controls again; false: only resizes
    QSize CalculaSizeContenido() const;                  // the part to the left of the handle
    void PonAncho(int nTotal);
    void MuestraFoco(bool bFoco);

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    QWidget *m_pIzquierda;                               // Qt children, as are the next four
    QLabel *m_pTitulo;
    VCWidgetReglaInforme *m_pReglaArriba;
    VCWidgetReglaInforme *m_pReglaIzquierda;
    VCTrackerContenedor *m_pTracker;
};
