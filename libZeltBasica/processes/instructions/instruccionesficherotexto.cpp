// Instructions for text files and for downloads.
#include "codificacion.h"
#include "ficheros.h"
#include "services/http/vcnetworkaccessmanager.h"
#include "tablainstrucciones.h"
#include "processes/huellas.h"
#include "processes/vcprocesador.h"
#include <QScopeGuard>
#include <QTextStream>

// nModo: the choice in the instruction.
static QIODevice::OpenMode GetModoApertura(int nModo)
{
    switch (nModo) {
    case 0: return QIODevice::Text | QIODevice::ReadOnly;
    case 1: return QIODevice::Text | QIODevice::ReadWrite;
    case 2: return QIODevice::Text | QIODevice::ReadWrite | QIODevice::Truncate;
    case 3: return QIODevice::Text | QIODevice::ReadWrite | QIODevice::Append;
    default: return QIODevice::NotOpen;
    }
}

// Also checks the stream, because a successful close() resets the error of the file.
static bool SinError(QTextStream const &flujo, QFile const &fichero)
{
    return flujo.status() != QTextStream::WriteFailed && fichero.error() == QFileDevice::NoError;
}

// Opens the file and runs the nested instructions. False: the name is already in use, or
// the file can't be opened, read or written.
static bool ProcesaFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szNombre = GetParamInstruccion(pInstr, 1);
    const QString szSenda = CalculaTexto(proceso, pInstr, 2);
    const QIODevice::OpenMode eModo = GetModoApertura(GetEleccionInstruccion(pInstr, 3));
    if (proceso.GetFicheroTexto(szNombre) || eModo == QIODevice::NotOpen)
        return false;
    VCFicheroDeRun fichero(szSenda);
    if (!fichero.open(eModo))
        return false;
    QTextStream flujo(&fichero);
    if (QTextCodec *pCodec = QTextCodec::codecForName(GetParamInstruccion(pInstr, 5).toLatin1()))
        flujo.setCodec(pCodec);
    else if ((eModo & QIODevice::ReadOnly) && !(eModo & QIODevice::Append))
        flujo.setCodec(CodificacionDe(fichero));
    {
        proceso.AddFicheroTexto(szNombre, &flujo);
        const auto devuelve = qScopeGuard([&] { proceso.RemoveFicheroTexto(szNombre); });
        GuardaRetorno(proceso, pInstr, 4, true);
        proceso.EjecutarSubProceso(pInstr);
    }
    fichero.close();
    return SinError(flujo, fichero);
}

static void EjecutaFicheroAbrir(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 4, ProcesaFichero(proceso, pInstr));
}

static void EjecutaFicheroGrabarLinea(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QTextStream *pFlujo = proceso.GetFicheroTexto(GetParamInstruccion(pInstr, 1));
    bool bOk = pFlujo && pFlujo->device()->isWritable();
    if (bOk) {
        const QString szLinea = CalculaTexto(proceso, pInstr, 2);
        *pFlujo << szLinea << Qt::endl;
        bOk = SinError(*pFlujo, *static_cast<QFile *>(pFlujo->device())) && CabeEnCodificacion(szLinea, pFlujo->codec());
    }
    GuardaRetorno(proceso, pInstr, 3, bOk);
}

static void EjecutaFicheroLeerLinea(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QTextStream *pFlujo = proceso.GetFicheroTexto(GetParamInstruccion(pInstr, 1));
    QString szLinea;
    const bool bOk = pFlujo && pFlujo->readLineInto(&szLinea);
    if (pFlujo)
        GuardaRetorno(proceso, pInstr, 2, szLinea);
    GuardaRetorno(proceso, pInstr, 3, bOk);
}

static void EjecutaGetFicheroURL(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szUrl = CalculaTexto(proceso, pInstr, 1), szSenda = CalculaTexto(proceso, pInstr, 2);
    VCNetworkAccessManager red;
    GuardaRetorno(proceso, pInstr, 3, EscribeFichero(szSenda, [&](QIODevice &fichero) { return red.GetURL(szUrl, &fichero); }));
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesFicheroTexto[] = {
    {EMIComandoInstruccion::FicheroAbrir, EjecutaFicheroAbrir},
    {EMIComandoInstruccion::FicheroGrabarLinea, EjecutaFicheroGrabarLinea},
    {EMIComandoInstruccion::FicheroLeerLinea, EjecutaFicheroLeerLinea},
    {EMIComandoInstruccion::GetFicheroURL, EjecutaGetFicheroURL},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesFicheroTexto(aInstruccionesFicheroTexto);
