/*
 * Stores the records of a table in memory, each with the index entries that it has caused.
 * CreaHueco turns a record into a Hueco: first the contents of its object fields, then the buffer,
 * then the entries computed from them. Pon exchanges it for the stored one and updates the indexes
 * under m_mutex, so that readers find records and indexes in agreement. The old Hueco is returned,
 * which lets the caller undo the change. Writers need the Turno before they take the mutex.
 */
#include "vcruntablamemclient.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "records/vckeydirarray.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregfileinfo.h"
#include "records/vcregistro.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "vcescrituramemoria.h"
#include "vcindicememoria.h"
#include <QtEndian>

VCRunTablaMemClient::VCRunTablaMemClient(VCMainSucursalRunData *pSucursal, VCMapObjeto const *pTabla)
    : m_pSucursal(pSucursal)
    , m_pTabla(pTabla)
{
    // In the order of the table's indexes, because stored entries refer to an index by this
    // number.
    for (int i = 0; i < NumeroIndices(pTabla); i++)
        m_indices.push_back(std::make_unique<VCIndiceMemoria>(GetIndice(pTabla, i)));
    for (int i = 0; i < NumeroCampos(pTabla); i++) {
        if (GetTipoCampo(pTabla, i) == EMITipoCampo::Objeto)
            m_camposObjeto.append(i);
    }
}

// Defined here because the header only declares VCIndiceMemoria, and unique_ptr needs the complete
// type to delete it.
VCRunTablaMemClient::~VCRunTablaMemClient() = default;

bool VCRunTablaMemClient::LoadInfoTabla(VCRegFileInfo &info) const
{
    info = VCRegFileInfo();
    VCRegFileInfo::CalculaFilename(VCRegFileInfo::eDatos, m_pTabla->GetIdentificador().GetTexto(), info.m_szFichero);
    info.m_nCampo5 = 1;
    const QMutexLocker cierre(&m_mutex);
    // Deleted records keep their place and are counted: after 5 records, 2 of them deleted, this
    // is 6 and the next value 5.
    info.m_nSiguiente = qint32(GetSiguiente());
    info.m_nFichas = qint32(m_huecos.size());
    info.m_nCreacion = qint32(m_dtCreacion.toSecsSinceEpoch());
    info.m_nModificacion = qint32(m_dtCambio.toSecsSinceEpoch());
    return true;
}

// --- Storing -----------------------------------------------------------------------------------------------------------

VCRunTablaMemClient::Hueco const *VCRunTablaMemClient::GetHueco(unsigned int nPosicion) const
{
    // Numbers begin at 1, so 0 and numbers beyond the end give null, and so does a deleted record,
    // whose buffer is null.
    Hueco const *pHueco = nPosicion >= 1 && nPosicion <= m_huecos.size() ? &m_huecos[nPosicion - 1] : nullptr;
    return pHueco && !pHueco->buffer.isNull() ? pHueco : nullptr;
}

// Stores the content of an object field. A new content gets its own reference, as on the server, so that
// views notice the change in the record's buffer.
void VCRunTablaMemClient::TomaContenido(VCRegistro &registro, int nCampo, Hueco &hueco)
{
    Id const &idCampo = GetCampo(m_pTabla, nCampo)->GetIdentificador();
    VCCampoObjeto const *pObjeto = registro.GetCampoObjeto(idCampo);
    Hueco const *pGuardado = GetHueco(registro.m_nDir);
    QByteArray referencia;
    registro.GetCampoBuffer(nCampo, referencia);
    const bool bCambiado = pObjeto && pObjeto->HaCambiado();
    QByteArray contenido;
    // The field still has the stored reference and no new content, so the stored content is kept,
    // even if the caller hasn't loaded it.
    if (!bCambiado && pGuardado && pGuardado->buffer.mid(GetPosBufCampo(m_pTabla, nCampo), referencia.size()) == referencia) {
        contenido = pGuardado->contenidos.value(nCampo);
        VCCampoObjeto *pGuardada = registro.NewCampoObjeto(idCampo);         // needed for computing the keys of its words
        pGuardada->SetContenido(VCBuffer(contenido));
        // Otherwise the restored content would count as a new one and get another reference.
        pGuardada->SetCambiado(false);
    } else if (pObjeto && !pObjeto->IsEmpty() && (bCambiado || !registro.IsEmpty(nCampo))) {
        contenido = pObjeto->GetContenido().GetBytes();
        if (bCambiado) {
            QString szPrefijo;
            VCCampoObjeto::CalculaPrefijo(int(pObjeto->GetTipo()), pObjeto->GetFormatoImagen(), szPrefijo);
            // The counter in base 36, cut to its last five digits: 35 gives z and 36 gives 10.
            registro.SetCampo(nCampo, szPrefijo + QString::number(++m_nContenidos, 36).right(5));
        }
    } else {
        // Without a content the field mustn't keep a reference.
        registro.ClearCampo(nCampo);
    }
    if (!contenido.isEmpty())
        hueco.contenidos.insert(nCampo, contenido);
}

// Joins the entries for all indexes, or for nSolo only, into one array: two bytes with the number
// of the index, then the entry. Indexa reads the same format. A record that doesn't meet the
// condition of an index gets no entry there.
QByteArray VCRunTablaMemClient::CalculaEntradas(VCRegistro &registro, int nSolo) const
{
    QVarLengthArray<char, 512> entradas;
    for (int i = 0; i < int(m_indices.size()); i++) {
        if (nSolo >= 0 && i != nSolo)
            continue;
        if (registro.HayCondicionParaIndexar(i) && !registro.CumpleCondicionParaIndexar(i, false))
            continue;
        const int nClaves = registro.CalcularClaves(i);
        VCKeydirArray const *pClaves = registro.GetKeydirArray(i);
        // A record can have several keys in one index, such as one for each word.
        for (int n = 0; n < nClaves; n++) {
            const quint16 nIndice = quint16(i);
            entradas.append(reinterpret_cast<char const *>(&nIndice), sizeof nIndice);
            entradas.append(pClaves->GetEntrada(n).constData(), m_indices[size_t(i)]->GetEntrylen());
        }
    }
    return QByteArray(entradas.constData(), entradas.size());
}

VCRunTablaMemClient::Hueco VCRunTablaMemClient::ConGuia(Hueco hueco, VCRegistro &registro) const
{
    hueco.guia = CalculaEntradas(registro, GetNumeroIndiceCodigo(m_pTabla));
    // Also added to entradas, so that Pon puts this key into the index and later takes it out like
    // the others.
    hueco.entradas += hueco.guia;
    return hueco;
}

VCRunTablaMemClient::Hueco VCRunTablaMemClient::CreaHueco(VCRegistro &registro)
{
    Hueco hueco;
    // Must come first: it can change the references in the record's buffer and supplies the
    // contents from which the keys of words are computed.
    for (const int nCampo : qAsConst(m_camposObjeto))
        TomaContenido(registro, nCampo, hueco);
    hueco.buffer = registro.GetBuffer();
    hueco.entradas = CalculaEntradas(registro);
    Hueco const *pAnterior = GetHueco(registro.m_nDir);
    // The key added by ConGuia survives later changes of the record until the record's own code
    // gives the same key. Then it is among the normal entries already and is no longer kept apart.
    if (pAnterior && !pAnterior->guia.isEmpty() && pAnterior->guia != CalculaEntradas(registro, GetNumeroIndiceCodigo(m_pTabla))) {
        hueco.guia = pAnterior->guia;
        hueco.entradas += hueco.guia;
    }
    return hueco;
}

void VCRunTablaMemClient::Indexa(QByteArray const &entradas, void (VCIndiceMemoria::*pCambia)(char const *))
{
    // The steps differ in length, because each index has its own size of entry: with 16 bytes, p
    // advances by 18.
    for (char const *p = entradas.begin(); p < entradas.end();) {
        VCIndiceMemoria &indice = *m_indices[qFromUnaligned<quint16>(p)];
        p += sizeof(quint16);
        (indice.*pCambia)(p);
        p += indice.GetEntrylen();
    }
}

VCRunTablaMemClient::Hueco VCRunTablaMemClient::Pon(unsigned int nPosicion, Hueco hueco)
{
    const QMutexLocker cierre(&m_mutex);
    if (nPosicion > m_huecos.size())
        m_huecos.resize(nPosicion);
    Hueco &guardado = m_huecos[nPosicion - 1];
    // Frequently a change touches no key, and the indexes can stay as they are.
    if (guardado.entradas != hueco.entradas) {
        // The old entries go first. In the other order, an entry that is in both lists would be
        // left alone by Pon and then removed by Quita.
        Indexa(guardado.entradas, &VCIndiceMemoria::Quita);
        Indexa(hueco.entradas, &VCIndiceMemoria::Pon);
    }
    if (hueco.buffer.isNull())
        m_dtCambio = QDateTime::currentDateTimeUtc();
    return std::exchange(guardado, std::move(hueco));
}

void VCRunTablaMemClient::DeleteAllRegistros()
{
    // The Turno comes before the mutex, as in a write; the opposite order could make two threads
    // wait for each other. Nothing is logged, so a surrounding write can't restore these records.
    const VCEscrituraMemoria::Turno turno;
    const QMutexLocker cierre(&m_mutex);
    m_huecos.clear();
    for (auto const &pIndice : m_indices)
        pIndice->Vacia();
    m_dtCambio = QDateTime::currentDateTimeUtc();
}

// Rebuilds record by record, so that searches find all records meanwhile.
bool VCRunTablaMemClient::RegenerarIndicesTabla(bool bProgreso, QWidget *pParent)
{
    const VCEscrituraMemoria::Turno turno;
    std::unique_ptr<VCProgressModalDialog> pDialogo;
    if (bProgreso) {
        const QString szTabla = VCMainSucursalRunData::tr("Tabla %1").arg(m_pTabla->GetNombre());
        pDialogo = std::make_unique<VCProgressModalDialog>(szTabla + QString(64, QLatin1Char(' ')), VCMainSucursalRunData::tr("Cancelar"),
                                                           int(m_huecos.size()), pParent);
        pDialogo->setWindowTitle(VCMainSucursalRunData::tr("Regeneración de índices"));
        pDialogo->m_szSeccion = szTabla;
        pDialogo->setAutoReset(false);
        pDialogo->presentar();
    }
    constexpr unsigned int nEntreAvisos = 1000;
    VCRegistro registro(m_pTabla);
    for (unsigned int n = 1; n < GetSiguiente(); n++) {
        registro.m_nDir = n;
        // Numbers of deleted records are skipped. The mutex is held by Pon only for one record at
        // a time, so other threads can search in between.
        if (LeerRegistro(&registro))
            Pon(n, CreaHueco(registro));
        if (pDialogo && n % nEntreAvisos == 0) {
            pDialogo->setValue(int(n));
            // After a cancellation at 2000, the records up to there have new entries and the
            // others their old ones. Each record's stored entries still match the indexes, so
            // nothing has to be undone.
            if (pDialogo->wasCanceled())
                return false;
        }
    }
    return true;
}
