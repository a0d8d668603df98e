<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Corrects source texts that are in English, misspelt, or use the same Alt key as a neighbour. The source texts stay unchanged, because customers' own translations refer to them. Edited by hand. -->
<TS version="2.1" language="es" sourcelanguage="es">
<context>
    <name>QItemDelegate</name>
    <message>
        <source>Si</source>
        <translation>Sí</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Indice %1: %2</source>
        <translation>Índice %1: %2</translation>
    </message>
    <message>
        <source>Regeneración de indice complejo</source>
        <translation>Regeneración de índice complejo</translation>
    </message>
    <message>
        <source>Indice %1</source>
        <translation>Índice %1</translation>
    </message>
</context>
<context>
    <name>VCDebugInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>Descripción</translation>
    </message>
</context>
<context>
    <name>VCLocalizadorDlg</name>
    <message>
        <source>Indices:</source>
        <translation>Índices:</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormulario</name>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. Formulario incluido dentro de sí mismo</translation>
    </message>
    <message>
        <source>La ficha de %1 está vacía.

Rellene algún campo..</source>
        <translation>La ficha de %1 está vacía.

Rellene algún campo.</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ultima página</source>
        <translation>Última página</translation>
    </message>
</context>
<context>
    <name>VCImpresorasLogicasTreeModel</name>
    <message>
        <source>OnlyOne</source>
        <translation>Bandeja única</translation>
    </message>
    <message>
        <source>Lower</source>
        <translation>Bandeja inferior</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>Bandeja central</translation>
    </message>
    <message>
        <source>Envelope</source>
        <translation>Sobre</translation>
    </message>
    <message>
        <source>EnvelopeManual</source>
        <translation>Sobre, manual</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Automático</translation>
    </message>
    <message>
        <source>SmallFormat</source>
        <translation>Formato pequeño</translation>
    </message>
    <message>
        <source>LargeFormat</source>
        <translation>Formato grande</translation>
    </message>
    <message>
        <source>LargeCapacity</source>
        <translation>Gran capacidad</translation>
    </message>
    <message>
        <source>Cassette</source>
        <translation>Casete</translation>
    </message>
    <message>
        <source>FormSource</source>
        <translation>Según el papel</translation>
    </message>
    <message>
        <source>MaxPageSource</source>
        <translation>Último origen</translation>
    </message>
</context>
<context>
    <name>VCRunViewLista</name>
    <message>
        <source>Procesos de &amp;ficha</source>
        <translation>&amp;Procesos de ficha</translation>
    </message>
</context>
<context>
    <name>VCTabladirRunView</name>
    <message>
        <source>Esta seguro de eliminar: %1</source>
        <translation>¿Está seguro de eliminar %1?</translation>
    </message>
</context>
<context>
    <name>VCPVControlTitanGrid</name>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>Fichero PDF (*.pdf)</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiPanel</name>
    <message>
        <source>Ultimo panel</source>
        <translation>Último panel</translation>
    </message>
</context>
</TS>
