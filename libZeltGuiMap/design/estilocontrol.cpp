// Colours, borders and icons for all kinds of control.
#include "catalogue/forms/control.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/values/vcimagen.h"
#include "vcmapformulariocontroles.h"
#include <QAbstractButton>
#include <QFrame>
#include <QStyle>

// Works on the editor inside pWidget, as GetEditorControl returns it, whereas
// AplicaAtributosComunes works on pWidget itself.
void VCMapFormularioControles::AplicaAtributosGlobales(VCMapObjeto const *pControl, QWidget *pWidget) const
{
    QWidget *pEditor = GetEditorControl(pControl, pWidget);
    // A copy of the current palette, so that roles and groups which SetColoresControl doesn't
    // touch keep their colours. It takes effect only with setPalette.
    QPalette paleta = pEditor->palette();
    SetColoresControl(paleta, pControl);
    pEditor->setFont(GetFuenteControl(pControl).getFont());
    pEditor->setPalette(paleta);
    // A plain child widget is filled with its Window colour only if this is on; otherwise its
    // parent shows through.
    pEditor->setAutoFillBackground(GetFondoOpacoControl(pControl));
    pEditor->setToolTip(GetToolTipControl(pControl).GetCurrentString(true));
}

void VCMapFormularioControles::AplicaAtributosComunes(VCMapObjeto const *pControl, QWidget *pWidget) const
{
    if (!EsSeleccionableTabControl(pControl)) {
        // Removes only the Tab bit, so a widget with StrongFocus can still get the focus by a
        // click. A focus proxy takes the focus in place of pWidget, so it needs the same policy.
        const auto ePolitica = Qt::FocusPolicy(pWidget->focusPolicy() & ~Qt::TabFocus);
        if (pWidget->focusProxy())
            pWidget->focusProxy()->setFocusPolicy(ePolitica);
        pWidget->setFocusPolicy(ePolitica);
    }
    // This is the place stored in the form. A layout that manages the widget later replaces it.
    pWidget->setGeometry(GetRectControl(pControl));
}

// Changes one role only. A colour whose type is none of the three cases leaves the palette as it
// was.
void VCMapFormularioControles::SetColorPalControl(QPalette &paleta, VCMapObjeto const *, QPalette::ColorRole eRol, VCColor const &color) const
{
    const auto pon = [&](QPalette::ColorGroup eGrupo, QColor const &c) { paleta.setBrush(eGrupo, eRol, c); };
    switch (color.m_nTipo) {
    case VCColor::Fijo: {
        const QColor c = color.getColor(QPalette::Active);
        pon(QPalette::Active, c);
        pon(QPalette::Inactive, c);
        // A factor of 200 halves the brightness, so a value of 200 becomes 100. Black stays black
        // and looks the same when disabled.
        pon(QPalette::Disabled, c.darker(200));
        break;
    }
    case VCColor::RolAplicacion:                         // the other groups have the application's colours already
        pon(QPalette::Active, color.getColor(QPalette::Active));
        break;
    case VCColor::RolPaleta:
        for (QPalette::ColorGroup eGrupo : {QPalette::Active, QPalette::Inactive, QPalette::Disabled})
            pon(eGrupo, color.getColor(eGrupo));
        break;
    }
}

void VCMapFormularioControles::SetColoresControl(QPalette &paleta, VCMapObjeto const *pControl) const
{
    SetColorPalControl(paleta, pControl, QPalette::Window, GetColorBackgroundControl(pControl));
    SetColorPalControl(paleta, pControl, QPalette::WindowText, GetColorForegroundControl(pControl));
    SetColorPalControl(paleta, pControl, QPalette::Base, GetColorBaseControl(pControl));
    SetColorPalControl(paleta, pControl, QPalette::Text, GetColorTextControl(pControl));
    SetColorPalControl(paleta, pControl, QPalette::Button, GetColorButtonControl(pControl));
    SetColorPalControl(paleta, pControl, QPalette::ButtonText, GetColorButtonTextControl(pControl));
}

void VCMapFormularioControles::SetBordeQtControl(VCMapObjeto const *pControl, QFrame *pMarco) const
{
    // GetQtBordeControl returns the width and receives these two by reference. They start as no
    // frame, which also replaces an earlier border if it leaves them unchanged.
    QFrame::Shape eForma = QFrame::NoFrame;
    QFrame::Shadow eSombra = QFrame::Plain;
    const int nAncho = GetQtBordeControl(pControl, eForma, eSombra);
    pMarco->setFrameShape(eForma);
    pMarco->setFrameShadow(eSombra);
    pMarco->setLineWidth(nAncho);
}

void VCMapFormularioControles::SetIconoControlBoton(VCMapObjeto const *pControl, QAbstractButton *pBoton) const
{
    VCImagen const *pImagen = GetImagenIconoControl(pControl);
    if (!pImagen) {
        // Clears the icon explicitly, or else a button that had one would keep showing it.
        pBoton->setIcon(QIcon());
        return;
    }
    QSize size;
    CalculaSizeIconoControl(pBoton, &pImagen->GetImage(), GetSizeIconoControl(pControl), size);
    // For Qt this is an upper limit: a larger image is scaled down to fit, but a smaller one isn't
    // enlarged.
    pBoton->setIconSize(size);
    pBoton->setIcon(QPixmap::fromImage(pImagen->GetImage()));
}

void VCMapFormularioControles::CalculaSizeIconoControl(QWidget const *pWidget, QImage const *pImagen, EMISizeIconoGeneric eSize, QSize &size) const
{
    // Set first, so that a null argument or a size other than the three below results in 0 x 0
    // instead of the caller's old value.
    size = QSize(0, 0);
    if (!pWidget || !pImagen)
        return;
    if (eSize == EMISizeIconoGeneric::Original) {
        size = pImagen->size();
    } else if (eSize == EMISizeIconoGeneric::Pequeno || eSize == EMISizeIconoGeneric::Grande) {
        const auto eMetrica = eSize == EMISizeIconoGeneric::Pequeno ? QStyle::PM_SmallIconSize : QStyle::PM_LargeIconSize;
        // The style's metric is a single number, so the size is square whatever the image's
        // proportions: a metric of 16 gives 16 x 16 for an image of 64 x 32, too.
        const int n = pWidget->style()->pixelMetric(eMetrica, nullptr, pWidget);
        size = QSize(n, n);
    }
}
