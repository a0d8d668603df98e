/*
 * Answers a request with a picture or with the result of a process. Procesar splits the URI, finds
 * the object through GetCampoObjetoUri or GetMapObjetoUri and hands it to ImageToResponse or
 * ProcesoToResponse, which fill the body. The box and the processor must be set beforehand;
 * without them nothing is found or run.
 */
#include "vchttprequestkorlan.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/processes/proceso.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcimagen.h"
#include "processes/vcprocesador.h"
#include "processes/vcrunvariables.h"
#include "services/http/vchttpresponse.h"
#include <QBuffer>

void VCHttpRequestKorlan::Procesar(VCHttpResponse *pResponse, QString const &szUri)
{
    const QStringList partes = szUri.isNull() ? m_aszUri : szUri.split(QLatin1Char('/'));
    // "/obj/a/b/c.png" splits into "", "obj", "a", "b" and "c.png", so "obj" is fourth from the
    // end. Such a URI is never looked up among the objects of the box, even if no picture is
    // found.
    if (partes.size() >= 4 && partes.at(partes.size() - 4) == QLatin1String("obj")) {
        VCCampoObjeto campo;
        if (GetCampoObjetoUri(partes, campo) && campo.GetTipo() == EMITipoCampoObjeto::Dibujo)
            ImageToResponse(campo.GetImage(), partes, pResponse);
        return;
    }
    VCMapObjeto const *pObjeto = GetMapObjetoUri(partes);
    if (!pObjeto)
        return;
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Dibujo) {
        VCImagen const *pImagen = GetImagenDibujo(pObjeto);
        if (pImagen && !pImagen->GetImage().isNull())
            ImageToResponse(pImagen->GetImage(), partes, pResponse);
    } else if (pObjeto->TieneEstilo(VCMapObjeto::AccesibleWeb)) {
        // The web mark is tested here and not in ProcesoToResponse, so other callers of that
        // method must test it themselves.
        ProcesoToResponse(pObjeto, pResponse);
    }
}

VCMapObjeto const *VCHttpRequestKorlan::GetMapObjetoUri(QStringList const &partes) const
{
    VCMapCaja const *pCaja = m_pCaja;
    if (!pCaja || partes.isEmpty())
        return nullptr;
    // value() gives an empty string if there is just one part.
    const QString szCaja = partes.value(partes.size() - 2);
    const bool bDatos = szCaja.endsWith(QLatin1String("_dat"));
    if (partes.size() >= 2 && (bDatos || szCaja.endsWith(QLatin1String("_app")))) {
        QList<VCMapCaja const *> cajas;
        m_pCaja->GetAllCajasHeredadas(cajas);
        // Both suffixes have four characters: "ventas_dat" looks for a data box called "ventas",
        // "ventas_app" for one of another type. The name must match in case, and an unknown box
        // gives null instead of falling back on m_pCaja.
        const QString szNombre = szCaja.chopped(4);
        const auto it = std::find_if(cajas.begin(), cajas.end(), [&](VCMapCaja const *pHeredada) {
            return (pHeredada->m_eTipoCaja == VCMapCaja::CajaDatos) == bDatos && pHeredada->m_szNombre == szNombre;
        });
        if (it == cajas.end())
            return nullptr;
        pCaja = *it;
    }

    const QString szObjeto = partes.last().toUpper();
    const int nPunto = szObjeto.indexOf(QLatin1Char('.'));
    // Without a dot nPunto is -1 and left() returns the whole name. So "menu" and "menu.pro" both
    // give the process MENU, "logo.png" the picture LOGO, and "menu.txt" null.
    QString szID = szObjeto.left(nPunto);
    EMITipoMapObjeto eTipo = EMITipoMapObjeto::Proceso;
    if (szObjeto.endsWith(QLatin1String(".JPG")) || szObjeto.endsWith(QLatin1String(".JPEG")) || szObjeto.endsWith(QLatin1String(".PNG")))
        eTipo = EMITipoMapObjeto::Dibujo;
    else if (nPunto >= 0 && !szObjeto.endsWith(QLatin1String(".PRO")))
        return nullptr;
    // A URI that ends in "/" asks for the process INDEX.
    if (szID.isEmpty() && eTipo == EMITipoMapObjeto::Proceso)
        szID = QStringLiteral("INDEX");
    return pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(szID));
}

void VCHttpRequestKorlan::ImageToResponse(QImage const &imagen, QStringList const &partes, VCHttpResponse *pResponse) const
{
    const QString szNombre = partes.isEmpty() ? QString() : partes.last();
    const int nPunto = szNombre.lastIndexOf(QLatin1Char('.'));
    if (nPunto < 0)
        return;
    QBuffer buffer;
    buffer.open(QIODevice::WriteOnly);
    // The extension in the URI chooses the format: the same picture can be requested as PNG or as
    // JPG.
    imagen.save(&buffer, szNombre.mid(nPunto + 1).toUpper().toLatin1().constData());
    pResponse->m_baBody = buffer.data();
}

void VCHttpRequestKorlan::ProcesoToResponse(VCMapObjeto const *pProceso, VCHttpResponse *pResponse) const
{
    if (!m_pProcesador)
        return;
    // Comes before the parameters are set, because they go into the processor's run variables,
    // which are looked at afterwards.
    m_pProcesador->InitObjetoMain(pProceso);
    if (m_pProcesador->m_pRunVariables) {
        for (QMultiMap<QString, QString> const *pParametros : {&m_GET, &m_POST}) {
            for (auto it = pParametros->cbegin(); it != pParametros->cend(); ++it)
                m_pProcesador->m_pRunVariables->SetDato(VCIdentificadorPrimario(it.key()), VCDato(it.value()));
        }
    }
    m_pProcesador->EjecutarProceso(pProceso, nullptr, nullptr);
    VCProcesador const *pPrincipal = m_pProcesador->GetProcesadorPrincipal();
    // Without a returned value the body stays as it is after the run.
    if (GetLenguajeProceso(pProceso) == VCFormula::eKorlan && pPrincipal->m_bRetorno)
        pResponse->m_baBody = pPrincipal->m_datoRetorno.GetTexto().toUtf8();
}
