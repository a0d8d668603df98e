// Instructions for a record's object fields: pictures, texts, binary data and dynamic formulas.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "codificacion.h"
#include "ficheros.h"
#include "formula/vccalculador.h"
#include "lecturadibujo.h"
#include "model/values/vccampoobjeto.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesadorficha.h"
#include "records/vcregistro.h"
#include <QTextStream>

// --- The field of parameter 1 ------------------------------------------------------------------------------------------

static VCMapObjeto const *GetMapCampo(VCProcesadorFicha const &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTabla = proceso.GetMapTabla();
    return pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, GetIdInstruccion(pInstr, 1)) : nullptr;
}

static bool EsCampoObjeto(VCMapObjeto const *pCampo, EMITipoCampoObjeto eTipo)
{
    return pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == eTipo;
}

// Returns the content of the field, which is loaded if necessary. Null: the field is empty.
static VCCampoObjeto *GetContenido(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    VCFicha *pFicha = proceso.m_pFicha;
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, 1);
    VCCampoObjeto *pObjeto = pFicha->m_pRegistro->GetCampoObjeto(id);
    if (!pObjeto && pFicha->LoadCampoObjeto(id))
        pObjeto = pFicha->m_pRegistro->GetCampoObjeto(id);
    return pObjeto && !pObjeto->IsEmpty() ? pObjeto : nullptr;
}

// Returns the content of the field for writing, and creates it if necessary.
static VCCampoObjeto *GetContenidoParaEscribir(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    GetContenido(proceso, pInstr);
    VCRegistro *pRegistro = proceso.m_pFicha->m_pRegistro;
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, 1);
    VCCampoObjeto *pObjeto = pRegistro->GetCampoObjeto(id);
    return pObjeto ? pObjeto : pRegistro->NewCampoObjeto(id);
}

// --- Export. Parameter 2: path, parameter 3: true if successful --------------------------------------------------------

template <typename Escribe>
static void Exporta(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr, Escribe escribe)
{
    VCCampoObjeto const *pObjeto = GetContenido(proceso, pInstr);
    const QString szSenda = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, pObjeto && EscribeFichero(szSenda, [&](QIODevice &f) { return escribe(*pObjeto, f, szSenda); }));
}

static void EjecutaExportarBinario(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    Exporta(proceso, pInstr, [](VCCampoObjeto const &objeto, QIODevice &fichero, QString const &) {
        QByteArray const &bytes = objeto.GetContenido().GetBytes();
        return fichero.write(bytes) == bytes.size();
    });
}

static void EjecutaExportarDibujo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    Exporta(proceso, pInstr, [](VCCampoObjeto const &objeto, QIODevice &fichero, QString const &szSenda) {
        return objeto.GetImage().save(&fichero, QFileInfo(szSenda).suffix().toLatin1().constData());
    });
}

static void EjecutaExportarTexto(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    Exporta(proceso, pInstr, [](VCCampoObjeto const &objeto, QIODevice &fichero, QString const &) {
        QString szTexto;
        objeto.GetTexto(szTexto);
        fichero.setTextModeEnabled(true);
        QTextStream flujo(&fichero);
        flujo << szTexto << Qt::flush;
        return flujo.status() == QTextStream::Ok;
    });
}

// --- Import ------------------------------------------------------------------------------------------------------------

static bool ImportaBinario(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    QFile fichero(CalculaTexto(proceso, pInstr, 2));
    if (!EsCampoObjeto(GetMapCampo(proceso, pInstr), EMITipoCampoObjeto::Binario) || !fichero.open(QIODevice::ReadOnly))
        return false;
    const QByteArray bytes = fichero.readAll();
    if (bytes.isEmpty() || fichero.error() != QFileDevice::NoError)
        return false;
    GetContenidoParaEscribir(proceso, pInstr)->SetContenido(VCBuffer(bytes));
    return true;
}

static bool ImportaDibujo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const QImage imagen = LeeFicheroDibujo(CalculaTexto(proceso, pInstr, 2));
    if (imagen.isNull() || !EsCampoObjeto(GetMapCampo(proceso, pInstr), EMITipoCampoObjeto::Dibujo))
        return false;
    GetContenidoParaEscribir(proceso, pInstr)->SetImage(imagen);
    return true;
}

static bool ImportaTexto(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nCampo = proceso.LocalizaObjetoTabla(EMITipoMapObjeto::Campo, GetIdInstruccion(pInstr, 1));
    QFile fichero(CalculaTexto(proceso, pInstr, 2));
    if (nCampo < 0 || !fichero.open(QIODevice::ReadOnly | QIODevice::Text))
        return false;
    QTextStream flujo(&fichero);
    flujo.setCodec(CodificacionDe(fichero));
    const QString szTexto = flujo.readAll();
    if (szTexto.isEmpty() || fichero.error() != QFileDevice::NoError)
        return false;
    proceso.m_pFicha->SetCampo(nCampo, szTexto);
    return true;
}

template <bool (*Importa)(VCProcesadorFicha &, VCMapObjeto const *)>
static void EjecutaImportar(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 3, Importa(proceso, pInstr));
}

// --- Others ------------------------------------------------------------------------------------------------------------

static void EjecutaLimpiarCampoObjeto(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, 1);
    const int nCampo = proceso.LocalizaObjetoTabla(EMITipoMapObjeto::Campo, id);
    if (nCampo < 0)
        return;
    VCRegistro *pRegistro = proceso.m_pFicha->m_pRegistro;
    if (!pRegistro->GetCampoObjeto(id) && !pRegistro->IsEmpty(nCampo))
        pRegistro->NewCampoObjeto(id);                    // so that content that is stored but not loaded is deleted too
    pRegistro->ClearCampo(nCampo);
    proceso.m_pFicha->OnChangeCampo(nCampo);
}

static void EjecutaGetAtributosDibujo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    VCCampoObjeto const *pObjeto = GetContenido(proceso, pInstr);
    if (!pObjeto)
        return;
    const QImage imagen = pObjeto->GetImage();
    GuardaRetorno(proceso, pInstr, 2, imagen.width());
    GuardaRetorno(proceso, pInstr, 3, imagen.height());
    GuardaRetorno(proceso, pInstr, 4, qint64(imagen.sizeInBytes()));
}

// Checks a formula that the user has written for records of the linked table.
static void EjecutaComprobarFormulaDinamica(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pCampo = GetMapCampo(proceso, pInstr);
    VCMapObjeto const *pTabla = pCampo ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaEnlazada(pCampo)) : nullptr;
    VCCampoObjeto const *pObjeto = pTabla ? GetContenido(proceso, pInstr) : nullptr;
    bool bValida = true;
    QString szError;
    if (pObjeto) {
        QString szFormula;
        pObjeto->GetTexto(szFormula);
        VCCalculador::Init();
        bValida = VCCalculador(pTabla, pTabla).Verificar(VCFormula(szFormula), szError);
    }
    GuardaRetorno(proceso, pInstr, 2, bValida);
    GuardaRetorno(proceso, pInstr, 3, szError);
}

static constexpr VCFilaInstruccion<VCProcesadorFicha> aInstruccionesCampoObjeto[] = {
    {EMIComandoInstruccion::ComprobarFormulaDinamica, EjecutaComprobarFormulaDinamica},
    {EMIComandoInstruccion::ExportarBinario, EjecutaExportarBinario},
    {EMIComandoInstruccion::ExportarDibujo, EjecutaExportarDibujo},
    {EMIComandoInstruccion::ExportarTexto, EjecutaExportarTexto},
    {EMIComandoInstruccion::ImportarBinario, EjecutaImportar<ImportaBinario>},
    {EMIComandoInstruccion::ImportarDibujo, EjecutaImportar<ImportaDibujo>},
    {EMIComandoInstruccion::ImportarTexto, EjecutaImportar<ImportaTexto>},
    {EMIComandoInstruccion::LimpiarCampoObjeto, EjecutaLimpiarCampoObjeto},
    {EMIComandoInstruccion::GetAtributosDibujo, EjecutaGetAtributosDibujo},
};
extern const VCFamiliaInstrucciones<VCProcesadorFicha> InstruccionesCampoObjeto(aInstruccionesCampoObjeto);
