/*
 * Converts single fields between their packed bytes in the buffer and typed values. The GetCampo()
 * functions replace a pointer to an extension record by the code field where needed, then decode
 * the bytes or, for computed fields, run the formula on this same record. The SetCampo() functions
 * pass a value on to each other until one matches the type of the field: text is parsed for typed
 * fields, and typed values become text for text fields. They write to the new buffer only, so the
 * old one still shows what has changed. Keys that were already computed aren't renewed here.
 */
#include "vcregistro.h"
#include "catalogue/dictionary/tabla.h"
#include "fechas.h"
#include "formula/vccalculador.h"
#include "formula/vcvalorformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/vcgestormensajes.h"
#include "records/codecscampo.h"
#include "processes/vcintento.h"
#include <QCoreApplication>
#include <QVariant>
#include <QVarLengthArray>

using ECampo = EMITipoCampo;

// --- Reading -----------------------------------------------------------------------------------------------------------

// Reads a stored value without calculating anything. False: fields of this type don't store such a value.
static bool LeeHueco(VCFormatoCampo const &formato, char const *p, VCValorFormula &valor)
{
    // The length checks keep the decoders from reading beyond a field that is too short. Such a
    // date, time or moment is still reported as read, but with an invalid value.
    switch (formato.eTipo) {
    case ECampo::Alfa256:
    case ECampo::Alfa128:
    case ECampo::Alfa64:
    case ECampo::Alfa40:
    case ECampo::AlfaLatin1:
    case ECampo::AlfaUTF16: {
        QString szTexto;
        DesempaquetaTexto(formato.eTipo, szTexto, p, formato.nLongitud);
        valor = std::move(szTexto);
        return true;
    }
    case ECampo::Numerico: {
        VCDecimal nValor;
        DesempaquetaNumero(nValor, p, formato.nLongitud, formato.nDecimales, formato.bSigno);
        valor = nValor;
        return true;
    }
    case ECampo::Fecha: {
        QDate fecha;
        if (formato.nLongitud >= 3)
            DesempaquetaFecha(fecha, p);
        valor = fecha;
        return true;
    }
    case ECampo::Hora: {
        QTime hora;
        if (formato.nLongitud >= 3)
            DesempaquetaHora(hora, p);
        valor = hora;
        return true;
    }
    case ECampo::Tiempo: {
        QDateTime tiempo;
        if (formato.nLongitud >= 4)
            DesempaquetaDateTime(tiempo, p);
        valor = tiempo;
        return true;
    }
    case ECampo::Booleano:
        valor = formato.nLongitud && *p;
        return true;
    // Objects, formulas and virtual pointers get here; callers handle them separately.
    default:
        return false;
    }
}

bool VCRegistro::LeeCampo(int nCampo, VCValorFormula &valor) const
{
    // Doesn't resolve virtual pointers, for which it returns false; the GetCampo() functions
    // resolve the place before they call this.
    VCFormatoCampo const &formato = Formato(nCampo);
    return formato.nLongitud && LeeHueco(formato, Hueco(formato), valor);
}

bool VCRegistro::LeeNumero(int nCampo, VCDecimal &nValor) const
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Only numbers have the direct way, which needs no VCValorFormula; the base class handles the
    // other types.
    if (formato.eTipo != ECampo::Numerico)
        return VCLectorRegistro::LeeNumero(nCampo, nValor);
    DesempaquetaNumero(nValor, Hueco(formato), formato.nLongitud, formato.nDecimales, formato.bSigno);
    return formato.nLongitud;
}

bool VCRegistro::ComparaTexto(int nCampo, QString const &sz, int &nOrden) const
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Latin-1 text is compared in place, without building a QString for each record; other types
    // take the general way of the base class.
    if (formato.eTipo != ECampo::AlfaLatin1 || !formato.nLongitud)
        return VCLectorRegistro::ComparaTexto(nCampo, sz, nOrden);
    nOrden = ComparaLatin1(Hueco(formato), formato.nLongitud, sz);
    return true;
}

bool VCRegistro::Calcula(int nCampo, VCDato &dato) const
{
    VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, nCampo);
    if (!pCampo || !TieneFormulaCampo(pCampo))
        return false;
    // The calculator reads its fields from this record, so a formula sees the present contents,
    // including changes not yet stored. A new one for each call means that threads reading the
    // same record share no calculator.
    VCCalculador calculador(this);
    dato = calculador.Calcular(GetFormulaCampo(pCampo));
    return true;
}

void VCRegistro::GetCampo(int nCampo, QString &szTexto) const
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Relies on the text types being the first ones of the enumeration. A virtual pointer must
    // come after them, because only the other overload resolves it.
    if (formato.eTipo <= ECampo::AlfaUTF16)               // most fields
        DesempaquetaTexto(formato.eTipo, szTexto, Hueco(formato), formato.nLongitud);
    else
        GetCampo(nCampo, szTexto, QString());
}

void VCRegistro::GetCampo(int nCampo, QString &szTexto, QString const &szFormato) const
{
    nCampo = Resuelve(nCampo);
    VCFormatoCampo const &formato = Formato(nCampo);
    // For texts the format is a maximum length: "20" keeps the first 20 characters. An empty
    // format, or one that isn't a number, cuts nothing.
    const auto recorta = [&] {
        const int nMaximo = szFormato.isEmpty() ? 0 : szFormato.toInt();
        if (nMaximo >= 1)
            szTexto.truncate(nMaximo);
    };
    if (EsCampoAlfabetico(formato.eTipo)) {
        DesempaquetaTexto(formato.eTipo, szTexto, Hueco(formato), formato.nLongitud);
        recorta();
        return;
    }
    const auto conFormato = [&](auto const &valor) { return szFormato.isEmpty() ? ConversionDato::Texto(valor) : valor.toString(szFormato); };
    VCDato dato;
    switch (formato.eTipo) {
    case ECampo::Numerico: {
        VCDecimal nValor;
        GetCampo(nCampo, nValor);
        // Numbers ignore szFormato and are written with the decimals of the field.
        szTexto = nValor.toString(formato.nDecimales, false);
        break;
    }
    case ECampo::Fecha: {
        QDate fecha;
        GetCampo(nCampo, fecha);
        szTexto = conFormato(fecha);
        break;
    }
    case ECampo::Hora: {
        QTime hora;
        GetCampo(nCampo, hora);
        szTexto = conFormato(hora);
        break;
    }
    case ECampo::Tiempo: {
        QDateTime tiempo;
        GetCampo(nCampo, tiempo);
        szTexto = conFormato(MomentoONada(tiempo));
        break;
    }
    case ECampo::Booleano:
        szTexto = *Hueco(formato) ? QCoreApplication::translate("VCRegistro", "Si") : QCoreApplication::translate("VCRegistro", "No");
        break;
    case ECampo::Objeto:
        // Without this test an empty field would give a string of null characters, because
        // fromLatin1() with a given length doesn't stop at a zero.
        szTexto = IsEmpty(nCampo) ? QString() : QString::fromLatin1(Hueco(formato), formato.nLongitud);
        break;
    case ECampo::FormulaNumerica:
        // If there is no formula to calculate, szTexto keeps what the caller passed. The same goes
        // for the other formula types below.
        if (Calcula(nCampo, dato))
            szTexto = dato.GetValor().toString(formato.nDecimales, false);
        break;
    case ECampo::FormulaAlfabetica:
        if (Calcula(nCampo, dato))
            szTexto = dato.GetTexto();
        recorta();
        break;
    case ECampo::FormulaFecha:
        if (Calcula(nCampo, dato))
            szTexto = conFormato(dato.GetFecha());
        break;
    case ECampo::FormulaTiempo:
        if (Calcula(nCampo, dato))
            szTexto = conFormato(MomentoONada(dato.GetTiempo()));
        break;
    case ECampo::FormulaDinamica: break;
    default: szTexto.clear(); break;
    }
}

// Creates a VCDato for formula fields only: that takes longer than all the rest.
void VCRegistro::GetCampo(int nCampo, VCDecimal &nValor) const
{
    nCampo = Resuelve(nCampo);
    VCFormatoCampo const &formato = Formato(nCampo);
    if (formato.eTipo == ECampo::Numerico) {
        DesempaquetaNumero(nValor, Hueco(formato), formato.nLongitud, formato.nDecimales, formato.bSigno);
        return;
    }
    // Sets nValor for each type that isn't a number: 1 for a true boolean, 0 for the rest. A text
    // field with "12" therefore gives 0 here; whoever needs the 12 must read the text and convert
    // it.
    nValor = formato.eTipo == ECampo::Booleano && *Hueco(formato) ? 1 : 0;
    if (formato.eTipo == ECampo::FormulaNumerica) {
        VCDato dato;
        if (Calcula(nCampo, dato))
            nValor = dato.GetValor();
    }
}

void VCRegistro::GetCampo(int nCampo, QDate &fecha) const
{
    nCampo = Resuelve(nCampo);
    VCFormatoCampo const &formato = Formato(nCampo);
    // A field with date and time gives its date part. For types not listed here, and for fields
    // that are too short, fecha keeps the value it had, so callers should pass a fresh one.
    if (formato.eTipo == ECampo::Fecha && formato.nLongitud >= 3) {
        DesempaquetaFecha(fecha, Hueco(formato));
    } else if (formato.eTipo == ECampo::Tiempo && formato.nLongitud >= 4) {
        QDateTime tiempo;
        DesempaquetaDateTime(tiempo, Hueco(formato));
        fecha = MomentoONada(tiempo).date();
    } else if (formato.eTipo == ECampo::FormulaFecha) {
        VCDato dato;
        if (Calcula(nCampo, dato))
            fecha = dato.GetFecha();
    }
}

void VCRegistro::GetCampo(int nCampo, QTime &hora) const
{
    nCampo = Resuelve(nCampo);
    VCFormatoCampo const &formato = Formato(nCampo);
    // Works like the overload for dates: takes the time part of a moment, and leaves hora alone
    // for the types not listed.
    if (formato.eTipo == ECampo::Hora && formato.nLongitud >= 3) {
        DesempaquetaHora(hora, Hueco(formato));
    } else if (formato.eTipo == ECampo::Tiempo && formato.nLongitud >= 4) {
        QDateTime tiempo;
        DesempaquetaDateTime(tiempo, Hueco(formato));
        hora = MomentoONada(tiempo).time();
    } else if (formato.eTipo == ECampo::FormulaTiempo) {
        VCDato dato;
        if (Calcula(nCampo, dato))
            hora = dato.GetHora();
    }
}

void VCRegistro::GetCampo(int nCampo, QDateTime &tiempo) const
{
    nCampo = Resuelve(nCampo);
    const ECampo eTipo = Formato(nCampo).eTipo;
    VCValorFormula valor;
    // Fields with only a date or only a time are accepted too; GetTiempo() turns their value into
    // a moment.
    if ((eTipo == ECampo::Fecha || eTipo == ECampo::Hora || eTipo == ECampo::Tiempo) && LeeCampo(nCampo, valor)) {
        tiempo = valor.GetTiempo();
    } else if (eTipo == ECampo::FormulaTiempo) {
        VCDato dato;
        if (Calcula(nCampo, dato))
            tiempo = dato.GetTiempo();
    }
}

void VCRegistro::GetCampo(int nCampo, bool &bValor) const
{
    // For all types but numbers the first byte decides, and a field without bytes gives false.
    nCampo = Resuelve(nCampo);
    VCFormatoCampo const &formato = Formato(nCampo);
    VCValorFormula valor;
    // Numbers must be decoded: a field for signed numbers doesn't store 0 as zeros.
    bValor = formato.eTipo == ECampo::Numerico ? LeeCampo(nCampo, valor) && valor.EsCierto() : formato.nLongitud && *Hueco(formato);
}

void VCRegistro::GetCampo(int nCampo, VCDato &dato) const
{
    nCampo = Resuelve(nCampo);
    VCValorFormula valor;
    // Stored values come first because they need no calculation. If none of the three branches
    // applies, dato isn't changed.
    if (LeeCampo(nCampo, valor)) {
        dato = valor.GetDato();
    } else if (Formato(nCampo).eTipo == ECampo::Objeto) {
        QString szTexto;
        GetCampo(nCampo, szTexto);
        dato = szTexto;
    } else if (EsCampoFormula(Formato(nCampo).eTipo) && Formato(nCampo).eTipo <= ECampo::FormulaTiempo) {
        // The types after FormulaTiempo are left out by the comparison above, which relies on the
        // order of the enumeration.
        Calcula(nCampo, dato);
    }
}

void VCRegistro::GetCampo(int nCampo, QVariant &valor) const
{
    nCampo = Resuelve(nCampo);
    // Cleared first, so the early returns below leave a null variant: for the types from
    // FormulaPlural on, and for a computed field without a formula.
    valor.clear();
    const ECampo eTipo = Formato(nCampo).eTipo;
    if (eTipo >= ECampo::FormulaPlural)
        return;
    VCDato dato;
    // A formula is calculated here and its result used directly, so it runs once.
    if (EsCampoFormula(eTipo) && !Calcula(nCampo, dato))
        return;
    if (!EsCampoFormula(eTipo))
        GetCampo(nCampo, dato);
    dato.GetVariant(valor);
    // Makes sure that a boolean field gives a variant of type bool, whatever type the VCDato has
    // delivered.
    if (eTipo == ECampo::Booleano)
        valor = valor.toBool();
}

void VCRegistro::GetOldCampo(int nCampo, VCDato &dato) const
{
    // Reads the old buffer through the present layout, which is why both buffers must have the
    // same one. Formulas aren't calculated and virtual pointers aren't resolved: dato then keeps
    // its value.
    VCFormatoCampo const &formato = Formato(nCampo);
    char const *p = m_bufferViejo.constData() + formato.nPosicion;
    VCValorFormula valor;
    if (formato.eTipo == ECampo::Objeto)
        dato = QString::fromLatin1(p, formato.nLongitud);
    else if (formato.nLongitud && LeeHueco(formato, p, valor))
        dato = valor.GetDato();
}

void VCRegistro::GetCampoBuffer(int nCampo, QByteArray &bytes) const
{
    VCFormatoCampo const &formato = Formato(Resuelve(nCampo));
    // Copies the bytes, so the result stays valid when the record changes or is deleted.
    bytes = QByteArray(Hueco(formato), formato.nLongitud);
}

// Reads the code or name field. nCampo is -1 if the table has none; then returns false.
template <typename T>
static bool LeeSiLoHay(VCRegistro const &registro, int nCampo, T &valor)
{
    // Some GetCampo() overloads leave their argument alone for certain types. Resetting it here
    // keeps a value from an earlier record from passing for this one's.
    valor = T();
    if (nCampo >= 0)
        registro.GetCampo(nCampo, valor);
    return nCampo >= 0;
}

bool VCRegistro::GetCampoCodigo(QString &szTexto) const { return LeeSiLoHay(*this, GetNumeroCampoCodigo(m_pTabla), szTexto); }
bool VCRegistro::GetCampoCodigo(VCDato &dato) const { return LeeSiLoHay(*this, GetNumeroCampoCodigo(m_pTabla), dato); }
bool VCRegistro::GetCampoNombre(QString &szTexto) const { return LeeSiLoHay(*this, GetNumeroCampoNombre(m_pTabla), szTexto); }
bool VCRegistro::GetCampoNombre(VCDato &dato) const { return LeeSiLoHay(*this, GetNumeroCampoNombre(m_pTabla), dato); }

// --- Writing -----------------------------------------------------------------------------------------------------------

void VCRegistro::SetCampo(int nCampo, QString const &szTexto)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Tested before the type, so an empty text clears a number or a date too instead of being
    // parsed.
    if (szTexto.isEmpty()) {
        ClearCampo(nCampo);
        return;
    }
    switch (formato.eTipo) {
    case ECampo::Numerico: {
        VCDecimal nValor;
        nValor.setFromString(szTexto);
        // Goes through the overload for numbers, which also checks the range of the field.
        SetCampo(nCampo, nValor);
        break;
    }
    case ECampo::Fecha: SetCampo(nCampo, ConversionDato::Fecha(szTexto)); break;
    case ECampo::Hora: SetCampo(nCampo, ConversionDato::Hora(szTexto)); break;
    case ECampo::Tiempo: SetCampo(nCampo, ConversionDato::Tiempo(szTexto)); break;
    case ECampo::Booleano: SetCampo(nCampo, EsTextoCierto(szTexto)); break;
    // Text and object fields. The length check skips places that have no bytes to write to.
    default:
        if (formato.nLongitud)
            EmpaquetaTexto(formato.eTipo, szTexto, Hueco(formato), formato.nLongitud);
        break;
    }
}

bool VCRegistro::CabeEnRango(int nCampo, VCDecimal const &nValor) const
{
    VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, nCampo);
    // The limits count only if the maximum is greater than the minimum. With 1 and 5, the value 5
    // is accepted and 7 isn't; with 0 and 0, or for a place without a field, there is no limit.
    const double dMinimo = pCampo ? GetMinimoCampo(pCampo) : 0, dMaximo = pCampo ? GetMaximoCampo(pCampo) : 0;
    return !(dMaximo > dMinimo) || (nValor.toDouble() >= dMinimo && nValor.toDouble() <= dMaximo);
}

bool VCRegistro::Desborda(int nCampo, VCDato const &dato) const
{
    VCFormatoCampo const &formato = Formato(nCampo);
    if (formato.eTipo != ECampo::Numerico || !formato.nLongitud)
        return false;
    // Packs into a scratch area to find out whether the number fits, so the record isn't touched.
    // Up to 32 bytes need no heap memory.
    QVarLengthArray<char, 32> hueco(formato.nLongitud);
    return !CabeEnRango(nCampo, dato.GetValor())
        || !EmpaquetaNumero(dato.GetValor(), hueco.data(), formato.nLongitud, formato.nDecimales, formato.bSigno);
}

// True if a part of the value would be lost: a date field stays empty for "31/02/2019", a number field gets 12 for "12,50".
// False for "0000-00-00" and "-", which other programs write for empty values.
static bool PierdeAlgo(ECampo eTipo, VCDato const &dato)
{
    // A value that is already a number, or that was understood as a date, time or moment, has lost
    // nothing. The rest of the function looks only at texts that may have been read in part.
    if ((eTipo == ECampo::Numerico && dato.GetTipo() != VCDato::eTexto) || (eTipo == ECampo::Fecha && dato.GetFecha().isValid())
        || (eTipo == ECampo::Hora && dato.GetHora().isValid()) || (eTipo == ECampo::Tiempo && dato.GetTiempo().isValid()))
        return false;
    const QString szTexto = dato.GetTexto().trimmed();
    // Matches the part at the start that is read as a number. What follows may hold no digit above
    // 0: "12.50 kg" passes, since only " kg" is left, and so does "12,00", but "12,05" doesn't.
    // Letters count only if no number was found at all, as in "abc".
    static const QRegularExpression numero(QStringLiteral("^[-+]?[0-9]+(\\.[0-9]*)?([eE][-+]?[0-9]+)?|^[-+]?\\.[0-9]+"));
    const int nLeido = eTipo == ECampo::Numerico ? numero.match(szTexto).capturedLength() : 0;
    return std::any_of(szTexto.begin() + nLeido, szTexto.end(), [=](QChar c) { return c.digitValue() > 0 || (!nLeido && c.isLetter()); });
}

// Doesn't report a long text that is cut: applications fill short fields with long names on purpose.
void VCRegistro::AvisaSiDesborda(int nCampo, VCDato const &dato) const
{
    // Only reports; the caller still has to call SetCampo(). The tests look at the value and the
    // format of the field, not at its contents, so it makes no difference which of the two is
    // called first.
    VCFormatoCampo const &formato = Formato(nCampo);
    QString szTexto;
    if (Desborda(nCampo, dato))
        szTexto = QCoreApplication::translate("VCProcesador", "El valor %1 no cabe en el campo %2 de %3, que conserva el que tenía");
    else if (EsCampoAlfabetico(formato.eTipo) && !CaracteresSinSitio(formato.eTipo, dato.GetTexto()).isEmpty())
        szTexto = QCoreApplication::translate("VCProcesador", "«%1» no cabe entero en el campo %2 de %3");
    else if (formato.eTipo >= ECampo::Numerico && formato.eTipo <= ECampo::Tiempo && PierdeAlgo(formato.eTipo, dato))
        szTexto = QCoreApplication::translate("VCProcesador", "El campo %2 de %3 no entiende «%1»");
    else
        return;
    // The three texts are put in by a single arg() call, so a value that contains "%2" isn't
    // itself replaced. Long values are shown up to 100 characters.
    szTexto = szTexto.arg(dato.GetTexto().left(100), ::GetCampo(m_pTabla, nCampo)->GetNombre(), m_pTabla->GetNombre());
    if (!VCIntento::RechazaDentro(szTexto))                  // a run reports it once, at its end
        SendMensajeError(szTexto, VCGestorMensajes::Aviso);
}

void VCRegistro::SetCampo(int nCampo, VCDecimal nValor)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Other types go through VCDato, and that overload sends only number fields back here, so the
    // two can't call each other forever.
    if (formato.eTipo != ECampo::Numerico)
        SetCampo(nCampo, VCDato(nValor));
    else if (formato.nLongitud && CabeEnRango(nCampo, nValor))
        EmpaquetaNumero(nValor, Hueco(formato), formato.nLongitud, formato.nDecimales, formato.bSigno);
}

void VCRegistro::SetCampo(int nCampo, int nValor) { SetCampo(nCampo, VCDecimal(nValor)); }
// These overloads wrap the value and let the type of the field decide how it is stored: a date set
// in a text field is written as text.
void VCRegistro::SetCampo(int nCampo, QDate fecha) { SetCampo(nCampo, VCDato(fecha)); }
void VCRegistro::SetCampo(int nCampo, QTime hora) { SetCampo(nCampo, VCDato(hora)); }
void VCRegistro::SetCampo(int nCampo, QDateTime tiempo) { SetCampo(nCampo, VCDato(tiempo)); }
void VCRegistro::SetCampo(int nCampo, bool bValor) { SetCampo(nCampo, VCDato(bValor)); }

void VCRegistro::SetCampo(int nCampo, VCDato const &dato)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Keeps out computed fields and places without a field, which have no bytes of their own to
    // write.
    if (!formato.nLongitud || !EsCampoIndexable(formato.eTipo))
        return;
    // The order matters: numbers come before the test for texts, so a number field takes
    // GetValor() even from a text. A text for a date, time or boolean field goes to the overload
    // for texts, which parses it. Only typed values for such fields reach EmpaquetaDato().
    if (formato.eTipo == ECampo::Numerico)
        SetCampo(nCampo, dato.GetValor());
    else if (dato.GetTipo() == VCDato::eTexto || EsCampoAlfabetico(formato.eTipo) || formato.eTipo == ECampo::Objeto)
        SetCampo(nCampo, dato.GetTexto());
    else
        EmpaquetaDato(dato, {formato.eTipo, formato.nLongitud, formato.nDecimales, formato.bSigno}, Hueco(formato), false);
}

void VCRegistro::SetCampo(int nCampo, QVariant const &valor)
{
    const ECampo eTipo = Formato(nCampo).eTipo;
    // A string is parsed by our own rules for texts, not by the conversions of QVariant. Other
    // variants are converted to the type of the field, so a moment set in a date field loses its
    // time.
    if (valor.type() == QVariant::String || EsCampoAlfabetico(eTipo) || eTipo == ECampo::Objeto)
        SetCampo(nCampo, valor.toString());
    else if (eTipo == ECampo::Fecha)
        SetCampo(nCampo, valor.toDate());
    else if (eTipo == ECampo::Hora)
        SetCampo(nCampo, valor.toTime());
    else if (eTipo == ECampo::Tiempo)
        SetCampo(nCampo, valor.toDateTime());
    else if (eTipo == ECampo::Booleano)
        SetCampo(nCampo, valor.toBool());
    else
        SetCampo(nCampo, VCDato(valor));
}

void VCRegistro::SetCampoFromBuffer(int nCampo, QByteArray const &bytes)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // A field of 4 bytes takes the first 4 of 6, or 2 bytes followed by 2 zeros, so nothing is
    // left of the former value. The bytes must already have the format of this field, since
    // nothing is checked or converted, not even the range of a number.
    const int n = qMin<int>(bytes.size(), formato.nLongitud);
    char *p = Hueco(formato);
    memcpy(p, bytes.constData(), size_t(n));
    memset(p + n, 0, size_t(formato.nLongitud - n));
}

void VCRegistro::ClearCampo(int nCampo)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // Zeros are what IsEmpty() looks for. An object content that is in memory has to be emptied as
    // well, or it would outlive the bytes of its field.
    memset(Hueco(formato), 0, formato.nLongitud);
    if (VCCampoObjeto *pObjeto = GetCampoObjeto(nCampo))
        pObjeto->SetContenido(VCBuffer());
}

template <typename T>
static int EscribeSiLoHay(VCRegistro &registro, int nCampo, T const &valor)
{
    if (nCampo >= 0)
        registro.SetCampo(nCampo, valor);
    // The result tells only that the field exists, not that the value was stored: one that doesn't
    // fit is ignored by SetCampo().
    return nCampo;
}

int VCRegistro::SetCampoCodigo(QString const &szTexto) { return EscribeSiLoHay(*this, GetNumeroCampoCodigo(m_pTabla), szTexto); }
int VCRegistro::SetCampoCodigo(VCDato const &dato) { return EscribeSiLoHay(*this, GetNumeroCampoCodigo(m_pTabla), dato); }
int VCRegistro::SetCampoNombre(QString const &szTexto) { return EscribeSiLoHay(*this, GetNumeroCampoNombre(m_pTabla), szTexto); }
int VCRegistro::SetCampoNombre(VCDato const &dato) { return EscribeSiLoHay(*this, GetNumeroCampoNombre(m_pTabla), dato); }

// Returns the next code. Each character counts from 0 to 9, then from a to z. A text with
// other characters is followed by 1.
static QString SiguienteCodigo(QString const &szCodigo, int nRelleno)
{
    // The limit of 128 leaves out accented letters, which isLetterOrNumber() would accept but the
    // counting below can't continue.
    const auto esCifra = [](QChar c) { return c.unicode() < 128 && c.isLetterOrNumber(); };
    QString sz = szCodigo.trimmed().toLower();
    if (!std::all_of(sz.begin(), sz.end(), esCifra))
        sz.clear();
    int i = sz.size() - 1;
    // Carries over from the right: each final z becomes 0 and the character before them goes up by
    // one, so "a9z" gives "aa0".
    for (; i >= 0 && sz.at(i) == QLatin1Char('z'); i--)
        sz[i] = QLatin1Char('0');
    // No character was left to go up: "zz" has become "00" and gives "100". An empty text, or one
    // cleared above, gives "1".
    if (i < 0)
        sz.prepend(QLatin1Char('1'));
    else
        sz[i] = sz.at(i) == QLatin1Char('9') ? QLatin1Char('a') : QChar(sz.at(i).unicode() + 1);
    // Old leading zeros are removed before filling, so the result has the width asked for and not
    // that of the old text: "00009" with a width of 4 gives "000a". A code that needs more room
    // isn't cut, which lets the caller notice it.
    while (sz.size() > 1 && sz.at(0) == QLatin1Char('0'))
        sz.remove(0, 1);
    return sz.rightJustified(nRelleno, QLatin1Char('0'));
}

void VCRegistro::IncrementaCampo(int nCampo)
{
    VCFormatoCampo const &formato = Formato(nCampo);
    // AlfaLatin1 and AlfaUTF16 fields have no case here, so they keep their value, as do booleans
    // and objects.
    switch (formato.eTipo) {
    case ECampo::Alfa256:
    case ECampo::Alfa128:
    case ECampo::Alfa64:
    case ECampo::Alfa40: {
        QString szTexto;
        GetCampo(nCampo, szTexto);
        const QString szSiguiente = SiguienteCodigo(szTexto, formato.nLongitud);
        VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, nCampo);
        if (pCampo && szSiguiente.size() <= GetLongitudCampoEnMemoria(pCampo))       // longer: szTexto was the last code
            SetCampo(nCampo, szSiguiente);
        break;
    }
    case ECampo::Numerico: {
        VCDecimal nValor;
        GetCampo(nCampo, nValor);
        // After the highest number that fits, SetCampo() ignores the next one and the field stays
        // the same. Callers that need a new value must compare.
        SetCampo(nCampo, ++nValor);
        break;
    }
    case ECampo::Fecha: {
        QDate fecha;
        GetCampo(nCampo, fecha);
        // Adding days to an invalid date gives an invalid one in Qt, so no date is made up for it.
        SetCampo(nCampo, fecha.addDays(1));
        break;
    }
    case ECampo::Hora: {
        QTime hora;
        GetCampo(nCampo, hora);
        // QTime starts again at midnight: 23:59:59 is followed by 00:00:00.
        SetCampo(nCampo, hora.addSecs(1));
        break;
    }
    case ECampo::Tiempo: {
        QDateTime tiempo;
        GetCampo(nCampo, tiempo);
        // Unlike a time alone, a moment goes on to the next day after 23:59:59.
        SetCampo(nCampo, tiempo.addSecs(1));
        break;
    }
    default: break;
    }
}
