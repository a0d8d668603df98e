#include "vcgestorrecursos.h"
#include "shell/browsers/vabstractbrowser.h"
#include <QAbstractSpinBox>
#include <QCoreApplication>
#include <QLineEdit>

#define ICONO(nombre) #nombre,
static const char *const _apszRecursos[] = {
#include "vcgestorrecursos.def"
};
#undef ICONO

VCGestorRecursos *GetGestorRecursos()
{
    static VCGestorRecursos gestor;
    return &gestor;
}

QString VCGestorRecursos::GetPathResource(QString const &szNombre, int nSize) const
{
    const char *const pszSufijo = nSize == 1 ? "_m" : nSize == 2 ? "_g" : "";
    return QLatin1String(":/Resources/") + szNombre + QLatin1String(pszSufijo) + QLatin1String(".png");
}

QString VCGestorRecursos::GetPathResource(EIdIcono eIcono, int nSize) const
{
    return eIcono >= 0 && eIcono < NumeroIconos ? GetPathResource(QString::fromLatin1(_apszRecursos[eIcono]), nSize) : QString();
}

QIcon VCGestorRecursos::GetIcono(EIdIcono eIcono, int nSize) const
{
    if (eIcono < 0 || eIcono >= NumeroIconos)
        return QIcon();
    QIcon &icono = m_aIconos[size_t(eIcono)][nSize == 1 || nSize == 2 ? size_t(nSize) : 0];
    if (icono.isNull()) {
        // Icons must be deleted before the application object.
        static const bool bOlvido = (qAddPostRoutine([] { GetGestorRecursos()->OlvidaIconos(); }), true);
        Q_UNUSED(bOlvido)
        icono = QIcon(GetPathResource(eIcono, nSize));
    }
    return icono;
}

void selectAllText(QWidget *pWidget)
{
    if (auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget))
        pWidget = pBrowser->GetWidget();
    if (auto *pLinea = qobject_cast<QLineEdit *>(pWidget))
        pLinea->selectAll();
    else if (auto *pSpin = qobject_cast<QAbstractSpinBox *>(pWidget))
        pSpin->selectAll();
}
