/*
 * Goes through all records of a list to filter, sort, group and total them, and to collect the
 * keys of their masters. RecorreFichas is the common loop: it makes each record the current one
 * and calls a function, which reads fields or computes formulas from it. Sorting writes a byte key
 * for each record and refills the list from the sorted keys; grouping sorts first and then cuts
 * the list where the key changes. Filtering and sorting collect their result apart and replace the
 * list only after a complete run.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/genericos.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "records/codecscampo.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vcvalorformula.h"
#include "idioma.h"
#include "records/vcbigkeydirarray.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "model/vcmapobjeto.h"
#include "protocol/llamadaremota.h"
#include "records/vcficha.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "vcprocesadorlista.h"
#include "vcintento.h"
#include "vclatido.h"
#include "vctransaccionexception.h"
#include "records/vctabladir.h"
#include <QCollator>
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QSet>
#include <QtEndian>
#include <algorithm>
#include <vector>

namespace {

// Returns the length of a field in a sort key, in bytes; 0 if its type can't be sorted. Of
// long texts only the beginning is used.
int CalculaLenParteKeyOrdenar(VCMapObjeto const *pCampo)
{
    const int nLongitud = GetLongitudCampo(pCampo);
    switch (GetTipoCampo(pCampo)) {
    // A text field of 100 bytes takes 48 bytes of the key, one of 20 bytes takes 20. Values that
    // differ only after these bytes count as equal when sorting; AgrupaPorValor compares them
    // again in full.
    case EMITipoCampo::Alfa256:
    case EMITipoCampo::AlfaLatin1:
    case EMITipoCampo::AlfaUTF16: return qMin(nLongitud, 48);
    case EMITipoCampo::Alfa128: return qMin(nLongitud, 21);
    case EMITipoCampo::Alfa64: return qMin(nLongitud, 18);
    case EMITipoCampo::Alfa40: return qMin(nLongitud, 16);
    case EMITipoCampo::Numerico:
    case EMITipoCampo::Fecha:
    case EMITipoCampo::Hora:
    case EMITipoCampo::Tiempo:
    case EMITipoCampo::Booleano: return nLongitud;
    case EMITipoCampo::Objeto: return GetDefaultLongitudCampo(EMITipoCampo::Objeto);
    // The lengths of formula fields must agree with those in VCParteCalculada::De: the value is
    // packed with that format, while PonClave moves on by the length given here.
    case EMITipoCampo::FormulaNumerica: return 10;
    case EMITipoCampo::FormulaAlfabetica: return 32;
    case EMITipoCampo::FormulaFecha: return GetDefaultLongitudCampo(EMITipoCampo::Fecha);
    case EMITipoCampo::FormulaTiempo: return GetDefaultLongitudCampo(EMITipoCampo::Tiempo);
    // With length 0 the field adds nothing to the key, and PonClave skips it.
    default: return 0;
    }
}

// Space for a name of a static table, packed as text. If its alphabetical place is written
// instead, that takes 2 bytes and the others stay zero.
constexpr int LongitudNombreEstatico = 30;

}

// Format of a computed value in a sort key. All values are converted to the same type.
struct VCParteCalculada
{
    int nTipoDato;                                         // type of VCDato
    VCFormaValor forma;

    static VCParteCalculada De(int nTipoDato, int nDecimales)
    {
        switch (nTipoDato) {
        case VCDato::eTexto: return {nTipoDato, {EMITipoCampo::AlfaUTF16, 32, 0, false}};
        case VCDato::eFecha: return {nTipoDato, {EMITipoCampo::Fecha, GetDefaultLongitudCampo(EMITipoCampo::Fecha), 0, false}};
        case VCDato::eHora: return {nTipoDato, {EMITipoCampo::Hora, GetDefaultLongitudCampo(EMITipoCampo::Hora), 0, false}};
        case VCDato::eTiempo: return {nTipoDato, {EMITipoCampo::Tiempo, GetDefaultLongitudCampo(EMITipoCampo::Tiempo), 0, false}};
        // Types without a case of their own become numbers: nTipoDato is replaced too, so that
        // Empaqueta converts the value before packing it.
        default: return {VCDato::eNumero, {EMITipoCampo::Numerico, 10, nDecimales, true}};
        }
    }
    void Empaqueta(VCDato &dato, char *pDestino) const
    {
        // Converts in place, so the caller's value has the new type afterwards.
        dato.ConvertirAlTipo(nTipoDato);
        EmpaquetaDato(dato, forma, pDestino, true);
    }
};

// Also called for stored fields; the result doesn't matter there, because PonClave copies their
// bytes without using the format.
static int TipoDatoCampoFormula(EMITipoCampo eTipo)
{
    switch (eTipo) {
    case EMITipoCampo::FormulaAlfabetica: return VCDato::eTexto;
    case EMITipoCampo::FormulaFecha: return VCDato::eFecha;
    case EMITipoCampo::FormulaTiempo: return VCDato::eTiempo;
    default: return VCDato::eNumero;
    }
}

// A field to sort by.
class VCProcesadorLista::VCOrdenCampo
{
public:
    void Lee(VCProcesadorLista &lista, VCDato &dato) const
    {
        if (nCampo >= 0)
            lista.GetCampo(nCampo, dato);
        else
            lista.GetCampo(szCampo, dato);
    }
    void LeeBuffer(VCProcesadorLista &lista, QByteArray &bytes) const
    {
        if (nCampo >= 0)
            lista.GetCampoBuffer(nCampo, bytes);
        else
            lista.GetCampoBuffer(szCampo, bytes);
    }

    QString szCampo;
    int nCampo;                                            // place in the table; -1 for a path
    int nLongitud;                                         // bytes in the key
    // True for formula fields and for names of static tables: the value is read as a VCDato and
    // packed. Otherwise the field's bytes are copied as they are.
    bool bCalculado;
    VCParteCalculada parte;                                  // format of a computed value
    VCMapObjeto const *pEstatica = nullptr;                // static table whose names the field shows
    QHash<QString, quint16> lugares {};                    // places of these names in alphabetical order; empty: compares bytes
};

// --- Reading all records -----------------------------------------------------------------------------------------------

// Reads the records of the list in order, and calls visita(place, record number) for each one that exists, while it is the
// current record. False: cancelled, or the server doesn't respond. Within a run a lost server throws an exception, because
// records would be missing. Outside a run the user gets one message.
bool VCProcesadorLista::RecorreFichas(VCProgressModalDialog *pProgreso, std::function<void(unsigned int, unsigned int)> const &visita)
{
    // The outermost call opens an attempt and calls itself again. While intento exists Escucha()
    // has to be true, or this would recurse without end. Calls made inside an attempt skip this
    // block, so their exception reaches the outermost one, which shows the only message.
    if (HayInterfaz() && !VCLlamadaRemota::EnSilencio() && !VCIntento::Escucha()) {
        try {
            const VCIntento intento;
            return RecorreFichas(pProgreso, visita);
        } catch (VCTransaccionException const &fallo) {
            AvisaFallo(fallo.m_nError);
            return false;
        }
    }
    // The record numbers come from the owner's list, but the records are read by this processor,
    // so its own calculator and GetCampo see them.
    VCProcesadorLista const *pPropietario = GetPropietario();
    unsigned int nLeidas = 0;
    for (unsigned int i = 0; i < pPropietario->m_pTabladir->GetCuenta(); i++) {
        if (pProgreso && i % 64 == 0) {                    // not for each record, because setValue() also processes events
            pProgreso->setValue(int(i));
            if (pProgreso->wasCanceled())
                return false;
        }
        VCLatido::Late();
        // If OptimizaLecturas returns 100 at place 0, it isn't called again until place 100. The
        // base version returns 0 and is therefore called for each record.
        if (i >= nLeidas)
            nLeidas = OptimizaLecturas(i);
        const unsigned int nDir = pPropietario->m_pTabladir->GetDir(i);
        if (LeerFicha(nDir))
            visita(i, nDir);
        VCIntento::Exige();                                // reading the record's masters may have failed
        // A class up to NoHay lets the run go on with the next record; a higher one ends it as
        // incomplete.
        if (GetFicha() && GetFicha()->GetResultado().GetClase() > VCResultado::NoHay)
            return false;
    }
    // The loop sets only multiples of 64: with 100 records it stops at 64, so the end has to be
    // set here.
    if (pProgreso)
        pProgreso->setValue(pProgreso->maximum());
    return true;
}

std::unique_ptr<VCProgressModalDialog> VCProcesadorLista::CreaProgreso(bool bProgreso, QString const &szTexto, QWidget *pParent) const
{
    // Null is a valid result: RecorreFichas then shows no progress and can't be cancelled through
    // a dialog.
    if (!bProgreso || !HayInterfaz())
        return nullptr;
    const unsigned int nCuenta = GetTabladir().GetCuenta();
    const QString szTabla = GetMapTabla() ? GetMapTabla()->GetNombre() : QString();
    // The maximum is the number of records, since RecorreFichas reports places. Both arguments go
    // into one arg() call, so a table name that contains %2 isn't taken for a placeholder.
    return std::make_unique<VCProgressModalDialog>(szTexto.arg(QString::number(nCuenta), szTabla), tr("Cancelar"), int(nCuenta), pParent);
}

bool VCProcesadorLista::Filtrar(VCFormula const &formula, bool bProgreso, QWidget *pParent)
{
    VCProcesadorLista *pPropietario = GetPropietario();
    // Declared before the dialog and so destroyed after it: tabladirChanged is emitted when the
    // dialog has gone.
    const VCCambio cambio(pPropietario, eFiltrar);
    const auto pProgreso = CreaProgreso(bProgreso, tr("Filtrando %1 %2..."), pParent);
    std::unique_ptr<VCTabladir> pCumplen(new VCTabladir);
    const bool bEntera = RecorreFichas(pProgreso.get(), [&](unsigned int, unsigned int nDir) {
        if (m_pCalculador->SeCumple(formula))
            pCumplen->Add(nDir);
    });
    // The new list is moved in only after the whole run, since pCumplen would lack the records not
    // yet visited.
    if (bEntera)
        pPropietario->m_pTabladir = std::move(pCumplen);
    pPropietario->ResetThreadLectorFichas();
    return bEntera;
}

// --- Sorting -----------------------------------------------------------------------------------------------------------

// Returns the fields to sort by. Omits names that lead to no field.
QList<VCProcesadorLista::VCOrdenCampo> VCProcesadorLista::ResuelveCampos(QList<QString> const &campos) const
{
    QList<VCOrdenCampo> orden;
    for (QString const &szCampo : campos) {
        int nColumna = 0;
        // nColumna comes back as 1 if the name leads to the text of a static table item; the
        // initial values of campo below are those for this case.
        VCMapObjeto const *pCampo = GetMapTabla() ? GetCampoByIDCompuesto(GetMapTabla(), szCampo, nColumna) : nullptr;
        if (!pCampo)
            continue;
        VCOrdenCampo campo {szCampo, -1, LongitudNombreEstatico, true, {VCDato::eTexto, {EMITipoCampo::AlfaUTF16, LongitudNombreEstatico, 0, false}}};
        if (nColumna == 1) {
            // If the static table isn't found, pEstatica is null, LugaresDeNombres returns
            // nothing, and the names are sorted by their bytes.
            campo.pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
        } else {
            const EMITipoCampo eTipo = GetTipoCampo(pCampo);
            // A path with a dot leads into another table, so it has no place in this one and must
            // be read by its text.
            campo.nCampo = szCampo.contains(QLatin1Char('.')) ? -1 : GetMapTabla()->LocalizaObjeto(pCampo);
            campo.nLongitud = CalculaLenParteKeyOrdenar(pCampo);
            campo.bCalculado = EsCampoFormula(eTipo);
            campo.parte = VCParteCalculada::De(TipoDatoCampoFormula(eTipo), GetDecimalesCampo(pCampo));
        }
        orden.append(campo);
    }
    return orden;
}

unsigned int VCProcesadorLista::CalculaLenKeyOrdenar(QList<QString> const &campos) const
{
    // These 4 bytes are for the place in the list. A text of 60 bytes (Alfa256) and a numeric
    // formula give 4 + 48 + 10 = 62. The record number behind the key isn't counted.
    unsigned int nLongitud = 4;
    for (VCOrdenCampo const &campo : ResuelveCampos(campos))
        nLongitud += unsigned(campo.nLongitud);
    return nLongitud;
}

// Writes a sort key: the parts of the fields, the place in the list, and the record number. clave must
// have the right length and contain only zeros.
void VCProcesadorLista::PonClave(unsigned int n, QList<VCOrdenCampo> const &campos, QByteArray &clave)
{
    // With a length of 62 from CalculaLenKeyOrdenar, the parts fill bytes 0 to 57, the place 58 to
    // 61 and the record number 62 to 65, so clave needs 66 bytes.
    char *pDestino = clave.data();
    QByteArray bytes;
    for (VCOrdenCampo const &campo : campos) {
        if (campo.bCalculado && campo.nLongitud) {
            VCDato dato;
            campo.Lee(*this, dato);
            // A name that isn't in lugares gives 0 and so comes before all others, whose places
            // start at 1.
            if (campo.lugares.isEmpty())
                campo.parte.Empaqueta(dato, pDestino);
            else
                qToBigEndian(campo.lugares.value(dato.GetTexto()), pDestino);
        } else if (campo.nLongitud) {
            campo.LeeBuffer(*this, bytes);
            // A shorter value leaves the zeros behind it, and a longer one is cut, so the next
            // part always starts at the same offset.
            memcpy(pDestino, bytes.constData(), size_t(qMin(campo.nLongitud, bytes.size())));
        }
        pDestino += campo.nLongitud;
    }
    // The place decides between records with equal parts, so they keep their previous order. Big
    // endian makes the order of the bytes that of the numbers: 258 becomes 00 00 01 02 and follows
    // 255, 00 00 00 FF.
    qToBigEndian(quint32(n), pDestino);
    qToBigEndian(quint32(GetTabladir().GetDir(n)), pDestino + 4);
}

void VCProcesadorLista::CalculaKeyDirOrdenar(unsigned int n, QList<QString> const &campos, QByteArray &clave)
{
    // The 4 extra bytes hold the record number. The old content of clave is dropped, which gives
    // PonClave the zeros it needs.
    clave = QByteArray(int(CalculaLenKeyOrdenar(campos)) + 4, '\0');
    PonClave(n, ResuelveCampos(campos), clave);
}

// Returns the places of a static table's names in the alphabetical order of the user's language, from 1 on.
static QHash<QString, quint16> LugaresDeNombres(VCMapObjeto const *pEstatica)
{
    QList<VCMapObjeto const *> items;
    if (pEstatica)
        pEstatica->GetObjetos(EMITipoMapObjeto::TablaEstaticaItem, items);
    // Compares by the rules of the language, which the order of the character codes wouldn't give,
    // for example for accented letters.
    const QCollator idioma(IdiomaDelHilo::Get());
    std::sort(items.begin(), items.end(), [&idioma](VCMapObjeto const *p, VCMapObjeto const *pOtro) {
        return idioma.compare(p->GetNombre(), pOtro->GetNombre()) < 0;
    });
    QHash<QString, quint16> lugares;
    // Numbering from 1 keeps 0 free for names not found. If two items have the same name, the
    // later place replaces the earlier one.
    for (int n = 0; n < items.size(); n++)
        lugares.insert(items.at(n)->GetNombre(), quint16(n + 1));
    return lugares;
}

bool VCProcesadorLista::Ordenar(QString const &szCampo, bool bProgreso, QWidget *pParent)
{
    return Ordenar(QList<QString> {szCampo}, bProgreso, pParent);
}

bool VCProcesadorLista::Ordenar(QList<QString> const &campos, bool bProgreso, QWidget *pParent)
{
    // Unlike Filtrar, which reads the records with the processor it is called on, sorting is done
    // entirely by the owner. From here on m_pTabladir is therefore the shared list.
    if (m_pProcesadorExterno)
        return GetPropietario()->Ordenar(campos, bProgreso, pParent);
    const VCCambio cambio(this, eOrdenar);
    QList<VCOrdenCampo> orden = ResuelveCampos(campos);
    // Done once before the run, so that the names aren't collated again for each record.
    for (VCOrdenCampo &campo : orden)
        campo.lugares = LugaresDeNombres(campo.pEstatica);
    const int nKeylen = int(CalculaLenKeyOrdenar(campos));
    VCBigKeydirArray claves(EMITipoIndice(0), nKeylen);
    const auto pProgreso = CreaProgreso(bProgreso, tr("Ordenando %1 %2..."), pParent);
    QByteArray clave(nKeylen + 4, '\0');
    const bool bEntera = RecorreFichas(pProgreso.get(), [&](unsigned int i, unsigned int) {
        // The buffer is used again for each record; without this, a short value would keep bytes
        // of the previous record's longer one.
        clave.fill('\0');
        PonClave(i, orden, clave);
        claves.Add(clave.constData());
    });
    if (bEntera) {
        claves.Ordenar(nullptr);
        m_pTabladir->SetOrdenada(false);                  // otherwise the list would be sorted by record numbers again
        claves.LlenaTabladir(m_pTabladir.get());
    }
    return bEntera;
}

bool VCProcesadorLista::Ordenar(VCFormula const &formula, bool bProgreso, QWidget *pParent)
{
    if (m_pProcesadorExterno)
        return GetPropietario()->Ordenar(formula, bProgreso, pParent);
    // A formula that is just a field is sorted as a field, which uses its key format. mid(1) drops
    // the first character of the compact text, which isn't part of the field's name.
    if (formula.GetClase() == VCFormula::eCampo || formula.GetClase() == VCFormula::eRutaCampo)
        return Ordenar(formula.GetTextoCompacto().mid(1), bProgreso, pParent);
    const VCCambio cambio(this, eOrdenar);
    const auto pProgreso = CreaProgreso(bProgreso, tr("Ordenando %1 %2..."), pParent);
    VCParteCalculada parte {};
    // Created with the first record, because the key length depends on the type of its value. If
    // no record is read it stays null, and the list isn't touched.
    std::unique_ptr<VCKeydirArray> pClaves;
    const bool bEntera = RecorreFichas(pProgreso.get(), [&](unsigned int, unsigned int nDir) {
        VCDato dato = CalcularFormula(formula);
        if (!pClaves) {                                    // all values are compared as the type of the first one
            parte = VCParteCalculada::De(dato.GetTipo(), 4);
            pClaves = std::make_unique<VCKeydirArray>(EMITipoIndice(0), parte.forma.nLongitud);
        }
        // An entry is the packed value followed by the record number. Unlike in PonClave, the
        // place in the list isn't part of it.
        char *pEntrada = pClaves->Add()->data();
        parte.Empaqueta(dato, pEntrada);
        qToBigEndian(quint32(nDir), pEntrada + parte.forma.nLongitud);
    });
    if (bEntera && pClaves) {
        pClaves->Ordenar(nullptr);
        m_pTabladir->SetOrdenada(false);
        pClaves->LlenaTabladir(m_pTabladir.get());
    }
    return bEntera;
}

// --- Groups ------------------------------------------------------------------------------------------------------------

// Sorts the list by a field, and calls grupo(record numbers, value) for each value. If the sort key contains only the
// beginning of the values, they are compared completely.
template <typename Grupo>
void VCProcesadorLista::AgrupaPorValor(QString const &szCampo, Grupo grupo)
{
    struct Ficha
    {
        unsigned int nDir;
        VCValorFormula valor;
    };
    const QList<VCOrdenCampo> orden = ResuelveCampos({szCampo});
    // Sorting brings equal keys together, which the cutting below relies on. It works on this
    // processor's own m_pTabladir, so it must be called on the owner. grupo is never called if the
    // field isn't found, the list is empty or sorting is cancelled.
    if (orden.isEmpty() || !m_pTabladir->GetCuenta() || !Ordenar(szCampo, false, nullptr))
        return;
    // Records whose key parts are equal, waiting to be compared by their full values.
    std::vector<Ficha> empatadas;
    std::unique_ptr<VCTabladir> pOrden(new VCTabladir);
    bool bCambia = false;
    const auto reparte = [&] {
        // Sorts NaN, which isn't equal to itself, before all numbers.
        const auto menor = [](Ficha const &a, Ficha const &b) {
            const bool bNumeroA = a.valor.Igual(a.valor), bNumeroB = b.valor.Igual(b.valor);
            // With NaN and 3, only NaN is less than 3; two NaN are equal and form one group. The
            // sort functions need such a consistent order.
            return bNumeroA && bNumeroB ? a.valor.Menor(b.valor) : bNumeroB && !bNumeroA;
        };
        // Needed if the key holds only the beginning: two texts of 60 bytes with the same first 48
        // can alternate in the list. bCambia then makes the list follow the order of the groups.
        if (!std::is_sorted(empatadas.begin(), empatadas.end(), menor)) {
            std::stable_sort(empatadas.begin(), empatadas.end(), menor);
            bCambia = true;
        }
        for (size_t i = 0; i < empatadas.size();) {
            VCTabladir iguales;
            const Ficha primera = empatadas[i];
            // The records are sorted, so one that primera isn't less than is equal to it. The
            // first one always passes, so the outer loop advances.
            for (; i < empatadas.size() && !menor(primera, empatadas[i]); i++) {
                iguales.Add(empatadas[i].nDir);
                pOrden->Add(empatadas[i].nDir);
            }
            grupo(iguales, primera.valor);
        }
        empatadas.clear();
    };
    const int nLongitud = orden.first().nLongitud;
    QByteArray clave(nLongitud + 8, '\0'), anterior;
    RecorreFichas(nullptr, [&](unsigned int i, unsigned int nDir) {
        clave.fill('\0');
        PonClave(i, orden, clave);
        // Only the field's part is compared, because place and record number differ for each
        // record. At the first record empatadas is still empty and reparte does nothing. If
        // nLongitud is 0, no key differs, and the whole list is grouped by the full values at the
        // end.
        if (clave.left(nLongitud) != anterior) {
            reparte();
            anterior = clave.left(nLongitud);
        }
        VCDato dato;
        orden.first().Lee(*this, dato);
        empatadas.push_back({nDir, VCValorFormula(dato)});
    });
    // The last group isn't followed by another key, so it has to be handed over here.
    reparte();
    if (bCambia) {
        const VCCambio cambio(this, eOrdenar);
        m_pTabladir = std::move(pOrden);
    }
}

void VCProcesadorLista::MultiPartir(VCIdentificadorPrimario const &idCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores)
{
    // If the table has no such field, both lists stay as they are.
    if (GetMapTabla() && GetMapTabla()->GetObjeto(EMITipoMapObjeto::Campo, idCampo))
        MultiPartir(idCampo.GetTexto(), listas, valores);
}

void VCProcesadorLista::MultiPartir(QString const &szCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores)
{
    // Both lists grow together, so listas[i] holds the records with valores[i]. The group is
    // copied because it exists only during this call.
    GetPropietario()->AgrupaPorValor(szCampo, [&](VCTabladir const &iguales, VCValorFormula const &valor) {
        listas.append(new VCTabladir(iguales));
        valores.append(valor.GetDato());
    });
}

void VCProcesadorLista::CamposDuplicados(VCIdentificadorPrimario const &idCampo, VCTabladir &duplicados)
{
    if (!GetMapTabla() || !GetMapTabla()->GetObjeto(EMITipoMapObjeto::Campo, idCampo))
        return;
    GetPropietario()->AgrupaPorValor(idCampo.GetTexto(), [&](VCTabladir const &iguales, VCValorFormula const &) {
        // Adds all records of a group, the first one too: with the values 7, 7 and 9, both records
        // with 7 are added. Earlier content of duplicados remains.
        if (iguales.GetCuenta() > 1) {
            for (unsigned int nDir : iguales)
                duplicados.Add(nDir);
        }
    });
}

// --- Totals ------------------------------------------------------------------------------------------------------------

void VCProcesadorLista::CalcularFormulaLista(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado)
{
    VCValorFormula total;
    int nCuenta = 0;
    // Must be read before RecorreFichas, which may open an attempt of its own; what counts here is
    // whether the caller is already in one.
    const bool bDeIntento = VCIntento::Escucha();
    // Restores the calculator's previous setting on leaving, also when an exception ends the run.
    const QScopedValueRollback<bool> calla(m_pCalculador->m_bCallaErrores, bDeIntento);
    const VCIntento::Valor exigido;
    const bool bEntera = RecorreFichas(nullptr, [&](unsigned int, unsigned int nDir) {
        // Entries with record number 0 count neither for the total nor for the divisor of the
        // mean.
        if (!nDir)
            return;
        const VCValorFormula valor = CalcularValor(formula);
        if (bDeIntento && !m_pCalculador->m_szUltimoError.isEmpty())
            VCIntento::Corta(m_pCalculador->m_szUltimoError);
        switch (eModo) {
        case eSuma:
        case eMedia:
            total.Suma(valor);
            break;
        case eMaximo:
            // The first value is taken without comparing, because total is still empty: for -5 and
            // -3, total becomes -5 and then -3.
            if (!nCuenta || valor.Mayor(total))
                total = valor;
            break;
        case eMinimo:
            if (!nCuenta || valor.Menor(total))
                total = valor;
            break;
        }
        nCuenta++;
    });
    // An incomplete run gives an empty value, not the total of the records read so far.
    resultado = bEntera ? total.GetDato() : VCDato();
    // For 2, 4 and 9 the sum 15 is divided by 3. Without any record there is no division by zero,
    // and the empty total is returned.
    if (bEntera && eModo == eMedia && nCuenta) {
        VCDato divisor(nCuenta);
        resultado /= divisor;
    }
}

void VCProcesadorLista::GetNombreModoCalculo(EModoCalculo eModo, QString &szNombre)
{
    // The order must be that of EModoCalculo, whose values are the indexes. A value outside the
    // range gives an empty text.
    static constexpr char const *apszNombres[] = {QT_TR_NOOP("Suma"), QT_TR_NOOP("Media"), QT_TR_NOOP("Máximo"), QT_TR_NOOP("Mínimo")};
    szNombre = eModo >= eSuma && eModo <= eMinimo ? tr(apszNombres[eModo]) : QString();
}

// --- Related records ---------------------------------------------------------------------------------------------------

VCProcesadorLista *VCProcesadorLista::CargarMaestros(VCIdentificadorPrimario const &idCampo, bool bProgreso)
{
    const unsigned int nCuenta = GetTabladir().GetCuenta();
    VCMapObjeto const *pTabla = GetMapTabla();
    QList<int> campos;                                     // the field, its parent, that one's parent …
    int nKeylen = 0;
    // Climbs from the field to its parents until one isn't found. A field that is met again ends
    // the loop, so parents that refer to each other can't keep it running.
    for (VCMapObjeto const *pCampo = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, idCampo) : nullptr; pCampo;
         pCampo = pTabla->GetObjeto(EMITipoMapObjeto::Campo, GetIDCampoPadre(pCampo))) {
        const int nCampo = pTabla->LocalizaObjeto(pCampo);
        if (campos.contains(nCampo))
            break;
        campos.append(nCampo);
        nKeylen += GetLongitudCampo(pCampo);
    }
    if (!nCuenta || campos.isEmpty())
        return nullptr;

    const auto avisa = [=](int nPorcentaje) {
        emit progressChanged(nPorcentaje);
        VCIntento::AtiendeEventos();
    };
    VCKeyArray claves(nKeylen);
    QSet<QByteArray> vistas;
    int nPorcentaje = -1;
    // No VCCambio here: the list itself stays the same, and m_bTabladirModificado must not be set.
    emit tabladirAboutToChange(eMaestros);
    StopThreadLectorFichas();
    // Also runs if RecorreFichas throws. On a normal return it runs after CargarMaestrosPrivada,
    // so the reader thread stays stopped while the masters are loaded.
    const auto fin = qScopeGuard([this] {
        StartThreadLectorFichas();
        emit tabladirChanged(eMaestros);
    });
    const bool bEntera = RecorreFichas(nullptr, [&](unsigned int i, unsigned int) {
        // Reports only when the whole percentage changes: of 2000 records, places 0 to 19 give 0
        // and place 20 gives 1. The multiplication needs 64 bits, as i * 100 exceeds 32 bits from
        // place 42949673 on.
        if (bProgreso && nPorcentaje != int(quint64(i) * 100 / nCuenta)) {
            nPorcentaje = int(quint64(i) * 100 / nCuenta);
            avisa(nPorcentaje);
        }
        // An empty field points to no master, so the record adds no key.
        if (IsEmptyCampo(campos.first()))
            return;
        QByteArray clave, parte;
        // campos starts with the field itself, so putting each part in front gives a key with the
        // topmost parent first.
        for (int nCampo : qAsConst(campos)) {
            GetCampoBuffer(nCampo, parte);
            clave.prepend(parte);
        }
        // Many records can have the same master: 5, 5 and 8 give two keys.
        if (!vistas.contains(clave)) {
            vistas.insert(clave);
            claves.Add(clave);
        }
    });
    // The loop can't reach 100: the last of 200 records gives 199 * 100 / 200 = 99.
    if (bProgreso)
        avisa(100);
    return bEntera ? CargarMaestrosPrivada(idCampo, claves) : nullptr;
}

VCProcesadorLista *VCProcesadorLista::CargarHistorico(unsigned int n, VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    // The place is checked before GetDir uses it. LeerFicha must succeed first, because the
    // history is loaded for the current record; otherwise the result is null.
    return n < GetTabladir().GetCuenta() && LeerFicha(GetTabladir().GetDir(n)) ? CargarHistoricoFichaActual(idHistorico, bModo) : nullptr;
}

VCProcesadorLista *VCProcesadorLista::CargarHistoricoTabladirOnly(unsigned int n, VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    // Makes the record current under the same conditions as CargarHistorico, and also returns null
    // if the place or the record doesn't exist.
    return n < GetTabladir().GetCuenta() && LeerFicha(GetTabladir().GetDir(n)) ? CargarHistoricoFichaActualTabladirOnly(idHistorico, bModo) : nullptr;
}
