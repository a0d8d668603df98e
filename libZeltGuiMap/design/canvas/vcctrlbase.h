#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>

// A control of a form or a report in the designer. Owns the widget that shows it; the widget may be null.
class VCCtrlBase
{
public:
    VCCtrlBase(VCMapObjeto *pMapObjeto, QWidget *pWidget) : m_pMapObjeto(pMapObjeto), m_pWidget(pWidget) {}
    virtual ~VCCtrlBase() { delete m_pWidget; }

    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }       // null if it was deleted
    QWidget *GetWidget() const { return m_pWidget; }

    virtual void MapControlToWidget() = 0;
    virtual QSize GetSizeHint() const;

    // These four change only the map object. The unit is pixels.
    virtual void SetX(int x) = 0;
    virtual void SetY(int y) = 0;
    virtual void SetAncho(int nAncho) = 0;
    virtual void SetAlto(int nAlto) = 0;
    // Changes map object and widget. Values that the widget has already aren't written, because
    // the map object may store them more precisely.
    void SetRect(QRect const &rect);

protected:
    const VCObjetoVivo m_pMapObjeto;
    const QPointer<QWidget> m_pWidget;

private:
    Q_DISABLE_COPY(VCCtrlBase)
};
