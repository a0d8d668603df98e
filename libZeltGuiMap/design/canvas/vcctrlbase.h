#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>

// A control of a form or a report and the widget that shows it while it is designed. It owns the widget, which may be none.
class VCCtrlBase
{
public:
    VCCtrlBase(VCMapObjeto *pMapObjeto, QWidget *pWidget) : m_pMapObjeto(pMapObjeto), m_pWidget(pWidget) {}
    virtual ~VCCtrlBase() { delete m_pWidget; }

    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }       // null once it has been deleted
    QWidget *GetWidget() const { return m_pWidget; }

    virtual void MapControlToWidget() = 0;
    virtual QSize GetSizeHint() const;

    // Into the object alone, in pixels.
    virtual void SetX(int x) = 0;
    virtual void SetY(int y) = 0;
    virtual void SetAncho(int nAncho) = 0;
    virtual void SetAlto(int nAlto) = 0;
    // Into the object and the widget. What the widget has already is not written: an object may hold it more exactly.
    void SetRect(QRect const &rect);

protected:
    const VCObjetoVivo m_pMapObjeto;
    const QPointer<QWidget> m_pWidget;

private:
    Q_DISABLE_COPY(VCCtrlBase)
};
