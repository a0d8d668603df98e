<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCImpresorInformes</name>
    <message>
        <source>Informe: %1</source>
        <translation>Report: %1</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>Print files (*.pdf *.ps)</translation>
    </message>
    <message>
        <source>Error de lectura al calcular informe</source>
        <translation>Read error while laying out the report</translation>
    </message>
    <message>
        <source>Error de lectura al imprimir informe</source>
        <translation>Read error while printing the report</translation>
    </message>
    <message>
        <source>No se ha podido imprimir &quot;%1&quot;</source>
        <translation>&quot;%1&quot; could not be printed</translation>
    </message>
    <message>
        <source>Falta la ruta del fichero</source>
        <translation>The path of the file is missing</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCPrintOutput</name>
    <message>
        <source>No hay ninguna impresora instalada</source>
        <translation>No printer is installed</translation>
    </message>
    <message>
        <source>La impresora %1 no está disponible</source>
        <translation>The printer %1 is not available</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ajustar ancho</source>
        <translation>Fit width</translation>
    </message>
    <message>
        <source>Ajustar página</source>
        <translation>Fit page</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Orientación vertical</source>
        <translation>Portrait</translation>
    </message>
    <message>
        <source>Orientación horizontal</source>
        <translation>Landscape</translation>
    </message>
    <message>
        <source>Primera página</source>
        <translation>First page</translation>
    </message>
    <message>
        <source>Página anterior</source>
        <translation>Previous page</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>Next page</translation>
    </message>
    <message>
        <source>Ultima página</source>
        <translation>Last page</translation>
    </message>
    <message>
        <source>Vista página simple</source>
        <translation>Single page</translation>
    </message>
    <message>
        <source>Vista doble página</source>
        <translation>Facing pages</translation>
    </message>
    <message>
        <source>Vista múltiples páginas</source>
        <translation>All pages</translation>
    </message>
    <message>
        <source>Configurar página</source>
        <translation>Page setup</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Invertir informe</source>
        <translation>Invert report</translation>
    </message>
    <message>
        <source>El informe %1 tiene agrupamientos que marcan el orden</source>
        <translation>The groupings of the report %1 determine its order</translation>
    </message>
</context>
<context>
    <name>VCImpresorasLogicasTreeModel</name>
    <message>
        <source>Impresora lógica</source>
        <translation>Logical printer</translation>
    </message>
    <message>
        <source>Conectada a</source>
        <translation>Connected to</translation>
    </message>
    <message>
        <source>Origen del papel</source>
        <translation>Paper source</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>Not connected</translation>
    </message>
    <message>
        <source>OnlyOne</source>
        <translation>Only tray</translation>
    </message>
    <message>
        <source>Lower</source>
        <translation>Lower tray</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>Middle tray</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual feed</translation>
    </message>
    <message>
        <source>Envelope</source>
        <translation>Envelope</translation>
    </message>
    <message>
        <source>EnvelopeManual</source>
        <translation>Envelope, manual feed</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Tractor</source>
        <translation>Tractor feed</translation>
    </message>
    <message>
        <source>SmallFormat</source>
        <translation>Small format</translation>
    </message>
    <message>
        <source>LargeFormat</source>
        <translation>Large format</translation>
    </message>
    <message>
        <source>LargeCapacity</source>
        <translation>Large capacity</translation>
    </message>
    <message>
        <source>Cassette</source>
        <translation>Cassette</translation>
    </message>
    <message>
        <source>FormSource</source>
        <translation>Form source</translation>
    </message>
    <message>
        <source>MaxPageSource</source>
        <translation>Last source</translation>
    </message>
</context>
<context>
    <name>VConfigImpresorasLogicasDlg</name>
    <message>
        <source>Conexiones a impresoras</source>
        <translation>Printer connections</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>Logical printers</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Close</translation>
    </message>
</context>
</TS>
