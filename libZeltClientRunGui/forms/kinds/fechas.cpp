/*
 * Edits dates, times and both together, and offers a calendar. The three editors share one set of
 * function templates; a small struct for each names its widget classes and change signal and says
 * how to read, set and extract a value. Data goes from the control's value through De() and Pon()
 * to the editor, and back through Lee() to c.Escribe(). The calendar has functions of its own and
 * is used directly, without a browser class around it.
 */
#include "graphics/vccalendar.h"
#include "shell/browsers/vdateeditbrowser.h"
#include "shell/browsers/vdatetimeeditbrowser.h"
#include "shell/browsers/vtimeeditbrowser.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

// --- Date and time fields ----------------------------------------------------------------------------------------------

namespace {
// The differences between fields for dates, for times and for both.
struct SoloFecha
{
    using Editor = VDateEdit;
    using Browser = VDateEditBrowser;
    // The change signals of the three structs have different argument types, so the type is left
    // to auto. The lambda in CreaFecha() takes no argument and fits them all.
    static constexpr auto pCambio = &QDateTimeEdit::dateChanged;
    static QDate Lee(Editor const *p) { return p->date(); }
    static void Pon(Editor *p, QDate const &fecha) { p->setDate(fecha); }
    static QDate De(VCDato const &dato) { return dato.GetFecha(); }
};
struct SoloHora
{
    using Editor = VTimeEdit;
    using Browser = VTimeEditBrowser;
    static constexpr auto pCambio = &QDateTimeEdit::timeChanged;
    static QTime Lee(Editor const *p) { return p->time(); }
    // A default QTime is invalid, so midnight takes its place: when LimpiaFecha() passes one, the
    // editor is set to 00:00.
    static void Pon(Editor *p, QTime const &hora) { p->setTime(hora.isValid() ? hora : QTime(0, 0)); }
    static QTime De(VCDato const &dato) { return dato.GetHora(); }
};
struct FechaHora
{
    using Editor = VDateTimeEdit;
    using Browser = VDateTimeEditBrowser;
    static constexpr auto pCambio = &QDateTimeEdit::dateTimeChanged;
    static QDateTime Lee(Editor const *p) { return p->dateTime(); }
    static void Pon(Editor *p, QDateTime const &tiempo) { p->setDateTime(tiempo); }
    static QDateTime De(VCDato const &dato) { return dato.GetTiempo(); }
};
}

template <typename Clase> static QWidget *CreaFecha(VCControlVivo const &c)
{
    QWidget *pWidget;
    auto *pEditor = CreaEditor<typename Clase::Editor, typename Clase::Browser>(c, pWidget);
    c.Viste(pEditor);
    PonSoloLectura<typename Clase::Editor, typename Clase::Browser>(pWidget, c.EsSoloLectura());
    // Connected last, so that changes made while the editor is being set up don't reach the form.
    QObject::connect(pEditor, Clase::pCambio, c.formulario.GetConexiones(), [c, pEditor] { c.Cambiado(F::eRetardable, pEditor); });
    return pWidget;
}

template <typename Clase> static void MuestraFecha(VCControlVivo const &c)
{
    auto *pEditor = GetEditor<typename Clase::Editor>(c.pWidget);
    const auto valor = Clase::De(c.Valor());
    // An equal value isn't set again, which leaves the editor undisturbed during updates that
    // don't concern it.
    if (Clase::Lee(pEditor) != valor)
        Clase::Pon(pEditor, valor);
}

// The empty braces become a default QDate, QTime or QDateTime, depending on what Pon() of the
// struct takes.
template <typename Clase> static void LimpiaFecha(QWidget *p) { Clase::Pon(GetEditor<typename Clase::Editor>(p), {}); }
template <typename Clase> static QVariant ContenidoFecha(QWidget *p) { return Clase::Lee(GetEditor<typename Clase::Editor>(p)); }
template <typename Clase> static void RecogeFecha(VCControlVivo const &c) { c.Escribe(Clase::Lee(GetEditor<typename Clase::Editor>(c.pWidget))); }

// The macro supplies the final semicolon, so its uses have none. The struct's name is passed on as
// the template argument of each function.
#define ZELT_FECHA(nombre, clase) \
    const VCTipoControlFormulario nombre {CreaFecha<clase>, MuestraFecha<clase>, LimpiaFecha<clase>, ContenidoFecha<clase>, RecogeFecha<clase>, \
                                          PonSoloLectura<clase::Editor, clase::Browser>, TerminaEdicionTecleada};
ZELT_FECHA(_formEdicionFechaHora, FechaHora)
ZELT_FECHA(_formEdicionFecha, SoloFecha)
ZELT_FECHA(_formEdicionHora, SoloHora)

// --- Calendar ----------------------------------------------------------------------------------------------------------

static VCCalendar *Calendario(QWidget *p) { return static_cast<VCCalendar *>(p); }

static QWidget *CreaCalendario(VCControlVivo const &c)
{
    auto *pCalendario = c.Viste(new VCCalendar(&c.formulario));
    QObject::connect(pCalendario, &VCCalendar::fechaSelected, c.formulario.GetConexiones(), [c, pCalendario] { c.Cambiado(F::eRetardable, pCalendario); });
    return pCalendario;
}

// Shows today if there is no date, as a calendar always has a selected day.
static void MuestraCalendario(VCControlVivo const &c)
{
    const QDate valor = c.Valor().GetFecha(), fecha = valor.isValid() ? valor : QDate::currentDate();
    if (Calendario(c.pWidget)->getFecha() != fecha)
        Calendario(c.pWidget)->setFecha(fecha);
}

static void LimpiaCalendario(QWidget *p) { Calendario(p)->setFecha(QDate::currentDate()); }
static QVariant ContenidoCalendario(QWidget *p) { return Calendario(p)->getFecha(); }
// Writes whichever day is shown, so a record without a date receives today's date when the
// calendar is read.
static void RecogeCalendario(VCControlVivo const &c) { c.Escribe(Calendario(c.pWidget)->getFecha()); }

const VCTipoControlFormulario _formCalendario {CreaCalendario, MuestraCalendario, LimpiaCalendario, ContenidoCalendario, RecogeCalendario};
