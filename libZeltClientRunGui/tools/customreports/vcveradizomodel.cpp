/*
 * Offers the records of a list as rows, and the formulas that a report asks for as columns. data()
 * gets the record of a row from GetFicha(), and GetValor() then sends a plain or linked field
 * through GetCampoDeRuta() to GetCampo(), which returns a typed value, while other formulas are
 * calculated and returned as text. A column remembers its last field lookup and whether its last
 * result was a number. headerData() answers partly from this state, so those answers depend on
 * earlier calls of data().
 */
#include "vcveradizomodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/models/vccampolista.h"
#include "fechas.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "session/vcmotivofallo.h"
#include <QDateTime>

// The model holds its columns through pointers, so const methods such as data() can still update
// the lookup and the number flag.
struct VCVERadizoModel::Columna
{
    VCFormula formula;                                    // its text is the column's name
    VCMapObjeto const *pTabla = nullptr;                  // table in which campo was looked up
    VCCampoLista campo;
    bool bNumero = false;                                 // the formula has returned a number for the last record
};

// The value starts initialized, so a call that leaves it untouched still returns a defined value.
template <typename T>
static T CampoDeInforme(VCClientFicha &ficha, int nCampo)
{
    T valor {};
    ficha.GetCampo(nCampo, valor);
    return valor;
}

// Loads the picture only if the record doesn't have it yet, and then asks the record again,
// because the first answer was null. A picture that is still missing or null becomes an empty
// text.
static QVariant DibujoDeInforme(VCClientFicha &ficha, VCIdentificadorPrimario const &idCampo)
{
    if (!ficha.m_pRegistro->GetCampoObjeto(idCampo))
        ficha.LoadCampoObjeto(idCampo);
    VCCampoObjeto const *pObjeto = ficha.m_pRegistro->GetCampoObjeto(idCampo);
    const QImage imagen = pObjeto ? pObjeto->GetImage() : QImage();
    return imagen.isNull() ? QVariant(QString("")) : QVariant(imagen);
}

// The constructor and the destructor are defined here because the vector needs the complete type
// Columna to delete its elements.
VCVERadizoModel::VCVERadizoModel(QObject *pParent) : VCModel(pParent)
{
}

VCVERadizoModel::~VCVERadizoModel()
{
    PreInit();
}

// Clears the member before the delete, so that the model has no rows while the old list is
// destroyed. A list that isn't owned, or that is marked as an object in memory, is only let go. No
// reset is signalled here: PostInit() has to follow if the model stays in use.
void VCVERadizoModel::PreInit()
{
    VCProcesadorListaClient *pAnterior = std::exchange(m_pProcesador, nullptr);
    if (pAnterior && m_bPropio && !pAnterior->m_bObjetoMemoria)
        delete pAnterior;
}

// Forgetting the last row makes row 0 of a new list count as a change of row in GetFicha(), even
// if row 0 was also the last one read from the old list.
void VCVERadizoModel::PostInit()
{
    beginResetModel();
    m_nFilaLeida = -1;
    endResetModel();
}

bool VCVERadizoModel::Init(VCProcesadorListaClient *pProcesador, bool bPropio)
{
    // If the same list is set again, PreInit() would delete the object that is about to be used.
    if (pProcesador != m_pProcesador)
        PreInit();
    m_pProcesador = pProcesador;
    m_bPropio = bPropio;
    PostInit();
    return true;
}

bool VCVERadizoModel::Init(VCIdentificadorRef const &tabla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir)
{
    // Takes ownership first, so that the record numbers are also freed on the paths that create no
    // list. They are released to the new list only once it exists; otherwise the model ends with
    // no rows and the result is false.
    std::unique_ptr<VCTabladir> pLista(pTabladir);
    auto pFicha = pSucursal && pLista ? std::make_unique<VCClientFicha>(pSucursal, tabla) : nullptr;
    Init(pFicha && pFicha->m_pRegistro ? new VCProcesadorListaClient(pFicha.release()) : nullptr, true);
    if (m_pProcesador)
        SetTabladir(pLista.release());
    return m_pProcesador;
}

void VCVERadizoModel::SetTabladir(VCTabladir *pTabladir)
{
    m_pProcesador->SetTabladir(pTabladir);
    // The number of rows has changed, so a second reset is needed even just after Init().
    PostInit();
}

// Rows are valid even before the report has added columns.
QModelIndex VCVERadizoModel::index(int nFila, int nColumna, QModelIndex const &parent) const
{
    return nFila < rowCount(parent) ? createIndex(nFila, nColumna) : QModelIndex();
}

int VCVERadizoModel::rowCount(QModelIndex const &parent) const
{
    return m_pProcesador && !parent.isValid() ? int(m_pProcesador->GetTabladir().GetCuenta()) : 0;
}

int VCVERadizoModel::columnCount(QModelIndex const &) const
{
    return int(m_columnas.size());
}

// The number of decimals is only known after the first record was read.
QVariant VCVERadizoModel::headerData(int nSeccion, Qt::Orientation, int nRole) const
{
    if (nRole == VERadizoItemModelDataSource::DecimalsRole) {
        // A negative section turns into a huge size_t, so this one comparison covers both ends of
        // the range.
        VCMapObjeto const *pCampo = size_t(nSeccion) < m_columnas.size() ? m_columnas[size_t(nSeccion)]->campo.GetCampo() : nullptr;
        return pCampo ? QVariant(int(GetDecimalesCampo(pCampo))) : QVariant();
    }
    // Formulas return their numbers as text, and this role tells the report that the text is a
    // number. For fields the flag stays false, as they return typed values.
    if (nRole == VERadizoItemModelDataSource::TextIsNumberRole)
        return size_t(nSeccion) < m_columnas.size() && m_columnas[size_t(nSeccion)]->bNumero;
    if (nRole == VERadizoItemModelDataSource::HasColumnRole)
        return size_t(nSeccion) < m_columnas.size() && TieneLoQueNombra(*m_columnas[size_t(nSeccion)]);
    return size_t(nSeccion) < m_columnas.size() ? QVariant(m_columnas[size_t(nSeccion)]->formula.GetFormula()) : QVariant();
}

// Returns true if the table has all fields that the column names, or if there is no list yet. Doesn't read a record.
bool VCVERadizoModel::TieneLoQueNombra(Columna const &columna) const
{
    // The record number isn't a field of the table, so it is accepted without a check. The error
    // text is dropped, because the caller only needs yes or no.
    VCMapObjeto const *pTabla = m_pProcesador ? m_pProcesador->GetMapTabla() : nullptr;
    QString szError;
    return !pTabla || columna.formula.GetFormula() == QLatin1String("dwDir") || VCCalculador(pTabla).Verificar(columna.formula, szError);
}

// Ignores the section and appends the name if it is new. After "#A", "#B" and "#A" there are two
// columns, "#A" in section 0 and "#B" in section 1.
bool VCVERadizoModel::setHeaderData(int, Qt::Orientation, QVariant const &nombre, int)
{
    const QString szNombre = nombre.toString();
    if (std::none_of(m_columnas.begin(), m_columnas.end(), [&](auto const &p) { return p->formula.GetFormula() == szNombre; })) {
        m_columnas.push_back(std::make_unique<Columna>());
        m_columnas.back()->formula.SetFormula(szNombre);
    }
    return true;
}

// A row out of range or a record number 0 gives null without a signal, while a failed read also
// emits errorDeLectura(0).
VCClientFicha *VCVERadizoModel::GetFicha(int nFila) const
{
    const unsigned int nDir = nFila >= 0 && nFila < rowCount() ? m_pProcesador->GetTabladir().GetDir(unsigned(nFila)) : 0;
    if (!nDir)
        return nullptr;
    // Runs only on a change of row: with four columns read from row 7, just the first one can
    // start a new block of reads, and only if the row hasn't been read yet.
    if (std::exchange(m_nFilaLeida, nFila) != nFila && !m_pProcesador->EstaLeida(unsigned(nFila)))
        m_pProcesador->OptimizaLecturas(unsigned(nFila));
    if (m_pProcesador->LeerFicha(nDir))
        return m_pProcesador->GetClientFicha();
    emit errorDeLectura(0);
    return nullptr;
}

// Reports failures with errorDeLectura(). Otherwise a master or a picture that couldn't be
// read would look like an empty one.
QVariant VCVERadizoModel::data(QModelIndex const &index, int nRole) const
{
    if (nRole != Qt::EditRole || size_t(index.column()) >= m_columnas.size())
        return QVariant();
    // Must exist before the record is read, so that failures of the whole path are seen. After a
    // failed read the signal can come twice, first with 0 from GetFicha() and then with the code.
    const VCMotivoFallo motivo;
    VCClientFicha *pFicha = GetFicha(index.row());
    const QVariant valor = pFicha ? GetValor(*m_columnas[size_t(index.column())], pFicha) : QVariant();
    if (motivo.GetError())
        emit errorDeLectura(motivo.GetError());
    return valor;
}

QVariant VCVERadizoModel::GetValor(Columna &columna, VCClientFicha *pFicha) const
{
    // This name has to be caught before the formula is classified, because it stands for the
    // record number and not for a formula.
    if (columna.formula.GetFormula() == QLatin1String("dwDir"))
        return pFicha->GetDir();
    const int nClase = columna.formula.GetClase();
    if (nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo)
        return GetCampoDeRuta(columna, pFicha);
    const VCDato dato = m_pProcesador->CalcularFormulaConFichaExterna(pFicha, columna.formula);
    columna.bNumero = dato.GetTipo() == VCDato::eNumero;
    return dato.GetTexto();
}

QVariant VCVERadizoModel::GetCampoDeRuta(Columna &columna, VCClientFicha *pFicha) const
{
    constexpr int nSinEsperar = -1;                       // doesn't use the reader thread: reads missing data at once
    // The lookup is done once per table, not once per record. The first record always triggers it,
    // as the stored table is null, and so does a later list of another table. mid(1) drops the
    // "#", so "#LINK.FIELD" is looked up as "LINK.FIELD".
    if (std::exchange(columna.pTabla, pFicha->GetMapTabla()) != pFicha->GetMapTabla()) {
        columna.campo = VCCampoLista(columna.pTabla, columna.formula.GetTextoCompacto().mid(1));
        if (!columna.campo.EsValido())
            emit campoInexistente(columna.formula.GetTextoCompacto().mid(1));
    }
    VCCampoLista const &campo = columna.campo;
    bool bPendiente;
    VCClientFicha *pFinal = campo.EsValido() ? campo.Llega(*m_pProcesador, pFicha, nSinEsperar, 0, bPendiente) : nullptr;
    // An unknown field, or a link that leads to no record, gives an empty text, so the column
    // stays blank.
    if (!pFinal)
        return QString("");
    // For these fields the column lookup itself supplies the text or the icon. The record that was
    // reached only shows that there is something to print.
    if (campo.GetEstatica() && !campo.EsDibujo())
        return campo.GetTexto(*m_pProcesador, nSinEsperar, 0);
    if (campo.GetEstatica()) {
        const QImage icono = campo.GetImagen(*m_pProcesador, nSinEsperar, 0);
        return icono.isNull() ? QVariant() : QVariant(icono);
    }
    // The field number belongs to the table of the record that was reached, which for a linked
    // field isn't the table of the list.
    return GetCampo(QModelIndex(), pFinal, campo.GetNumeroCampo(), 0);
}

// Returns native types, so that the report can add up and format the values itself. A negative or
// unknown field number gives an empty text.
QVariant VCVERadizoModel::GetCampo(QModelIndex const &, VCClientFicha *pFicha, int nCampo, int) const
{
    VCMapObjeto const *pCampo = nCampo < 0 ? nullptr : ::GetCampo(pFicha->GetMapTabla(), nCampo);
    if (!pCampo)
        return QString("");
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Booleano:
        return CampoDeInforme<bool>(*pFicha, nCampo);
    case EMITipoCampo::Numerico:
    case EMITipoCampo::FormulaNumerica:
        return CampoDeInforme<VCDecimal>(*pFicha, nCampo).toDouble();
    case EMITipoCampo::Fecha:
    case EMITipoCampo::FormulaFecha:
        return CampoDeInforme<QDate>(*pFicha, nCampo);
    case EMITipoCampo::Tiempo:
    case EMITipoCampo::FormulaTiempo:
        return MomentoONada(CampoDeInforme<QDateTime>(*pFicha, nCampo));
    case EMITipoCampo::Hora:
        return CampoDeInforme<QTime>(*pFicha, nCampo);
    case EMITipoCampo::Objeto:
        // Only pictures are returned as images. Other kinds of object fields fall through and are
        // read as text.
        if (GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Dibujo)
            return DibujoDeInforme(*pFicha, pCampo->GetIdentificador());
        [[fallthrough]];
    default:
        return CampoDeInforme<QString>(*pFicha, nCampo);
    }
}
