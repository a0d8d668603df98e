<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>LMailSender</name>
    <message>
        <source>Time out connecting host</source>
        <translation>El servidor de correo no responde</translation>
    </message>
    <message>
        <source>Can&apos;t read</source>
        <translation>No se puede leer la respuesta del servidor de correo</translation>
    </message>
    <message>
        <source>Read timeout</source>
        <translation>El servidor de correo ha dejado de responder</translation>
    </message>
    <message>
        <source>waiting for %1, received %2</source>
        <translation>el servidor de correo ha respondido %2 en lugar de %1</translation>
    </message>
    <message>
        <source>Invalid mail address: %1</source>
        <translation>Dirección de correo no válida: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoBarcodeRenderer</name>
    <message>
        <source>Barcode error</source>
        <translation>Error en el código de barras</translation>
    </message>
    <message>
        <source>Invalid SVG stream</source>
        <translation>Documento SVG no válido</translation>
    </message>
</context>
<context>
    <name>VERadizoCrossTabItem</name>
    <message>
        <source>CROSS TABLE</source>
        <translation>TABLA CRUZADA</translation>
    </message>
    <message>
        <source>The cross table does not fit on the page.</source>
        <translation>La tabla cruzada no cabe en la página.</translation>
    </message>
</context>
<context>
    <name>VERadizoGraphItem</name>
    <message>
        <source>CUSTOM DRAWING (%1)</source>
        <translation>DIBUJO PERSONALIZADO (%1)</translation>
    </message>
</context>
<context>
    <name>VERadizoPreviewWindow</name>
    <message>
        <source>Open report file</source>
        <translation>Abrir un fichero de informe</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>&amp;About</source>
        <translation>Acerca &amp;de</translation>
    </message>
    <message>
        <source>About &amp;Qt</source>
        <translation>Acerca de &amp;Qt</translation>
    </message>
    <message>
        <source>Print the report</source>
        <translation>Imprimir el informe</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Imprimir</translation>
    </message>
    <message>
        <source>Print report to PDF file</source>
        <translation>Guardar el informe en un fichero PDF</translation>
    </message>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>Print to PDF file</source>
        <translation>Guardar en un fichero PDF</translation>
    </message>
    <message>
        <source>Print report to SVG files</source>
        <translation>Guardar el informe en ficheros SVG</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Print to SVG files</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Print report to XLS/HTML file</source>
        <translation>Guardar el informe en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Print to XLS/HTML file</source>
        <translation>Guardar en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Zoom in the page</source>
        <translation>Ampliar la página</translation>
    </message>
    <message>
        <source>Zoom in</source>
        <translation>Ampliar</translation>
    </message>
    <message>
        <source>Zoom in page</source>
        <translation>Ampliar la página</translation>
    </message>
    <message>
        <source>Zoom out page</source>
        <translation>Reducir la página</translation>
    </message>
    <message>
        <source>Zoom out</source>
        <translation>Reducir</translation>
    </message>
    <message>
        <source>Original page size</source>
        <translation>Tamaño original de la página</translation>
    </message>
    <message>
        <source>1:1</source>
        <translation>1:1</translation>
    </message>
    <message>
        <source>1:1 size</source>
        <translation>Tamaño 1:1</translation>
    </message>
    <message>
        <source>First page</source>
        <translation>Primera página</translation>
    </message>
    <message>
        <source>First</source>
        <translation>Primera</translation>
    </message>
    <message>
        <source>Go to first page</source>
        <translation>Ir a la primera página</translation>
    </message>
    <message>
        <source>Previous page</source>
        <translation>Página anterior</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Go to previous page</source>
        <translation>Ir a la página anterior</translation>
    </message>
    <message>
        <source>Next page</source>
        <translation>Página siguiente</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>Siguiente</translation>
    </message>
    <message>
        <source>Go to next page</source>
        <translation>Ir a la página siguiente</translation>
    </message>
    <message>
        <source>Last page</source>
        <translation>Última página</translation>
    </message>
    <message>
        <source>Last</source>
        <translation>Última</translation>
    </message>
    <message>
        <source>Go to final page</source>
        <translation>Ir a la última página</translation>
    </message>
    <message>
        <source>Go to page...</source>
        <translation>Ir a la página...</translation>
    </message>
    <message>
        <source>Go to</source>
        <translation>Ir a</translation>
    </message>
    <message>
        <source>Go to specified page</source>
        <translation>Ir a una página</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>Cerrar</translation>
    </message>
    <message>
        <source>Exit preview</source>
        <translation>Salir de la vista previa</translation>
    </message>
    <message>
        <source>Next report</source>
        <translation>Informe siguiente</translation>
    </message>
    <message>
        <source>Go to next report</source>
        <translation>Ir al informe siguiente</translation>
    </message>
    <message>
        <source>Previous report</source>
        <translation>Informe anterior</translation>
    </message>
    <message>
        <source>Go to previous report</source>
        <translation>Ir al informe anterior</translation>
    </message>
    <message>
        <source>One page</source>
        <translation>Una página</translation>
    </message>
    <message>
        <source>One page mode</source>
        <translation>Ver una página</translation>
    </message>
    <message>
        <source>Two pages</source>
        <translation>Dos páginas</translation>
    </message>
    <message>
        <source>Two pages mode</source>
        <translation>Ver dos páginas</translation>
    </message>
    <message>
        <source>Continous</source>
        <translation>Continua</translation>
    </message>
    <message>
        <source>Continous mode</source>
        <translation>Ver las páginas seguidas</translation>
    </message>
    <message>
        <source>Open VERadizo Intermediate report file</source>
        <translation>Abrir un fichero intermedio de informe de VERadizo</translation>
    </message>
    <message>
        <source>Show the application&apos;s About box</source>
        <translation>Mostrar información sobre la aplicación</translation>
    </message>
    <message>
        <source>Show the Qt library&apos;s About box</source>
        <translation>Mostrar información sobre la biblioteca Qt</translation>
    </message>
    <message>
        <source>&amp;File</source>
        <translation>&amp;Archivo</translation>
    </message>
    <message>
        <source>&amp;View</source>
        <translation>&amp;Ver</translation>
    </message>
    <message>
        <source>&amp;Navigate</source>
        <translation>&amp;Navegar</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>View</source>
        <translation>Ver</translation>
    </message>
    <message>
        <source>Page: </source>
        <translation>Página: </translation>
    </message>
    <message>
        <source>Navigate</source>
        <translation>Navegar</translation>
    </message>
    <message>
        <source>%1 - %2</source>
        <translation>%1 - %2</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Acerca de</translation>
    </message>
    <message>
        <source>Report Preview</source>
        <translation>Vista previa de informes</translation>
    </message>
    <message>
        <source>Go to page</source>
        <translation>Ir a la página</translation>
    </message>
    <message>
        <source>Page number:</source>
        <translation>Número de página:</translation>
    </message>
    <message>
        <source>Page: %1/%2</source>
        <translation>Página: %1/%2</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Save PDF File</source>
        <translation>Guardar fichero PDF</translation>
    </message>
    <message>
        <source>Pdf files (*.pdf)</source>
        <translation>Ficheros PDF (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG File(s)</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>Ficheros SVG (*.svg)</translation>
    </message>
    <message>
        <source>Save to XLS/HTML File</source>
        <translation>Guardar en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Xls files (*.xls)</source>
        <translation>Ficheros XLS (*.xls)</translation>
    </message>
    <message>
        <source>Printing report...</source>
        <translation>Imprimiendo el informe...</translation>
    </message>
</context>
<context>
    <name>VERadizoTableItem</name>
    <message>
        <source>TABLE
Model: %1 View: %2</source>
        <translation>TABLA
Modelo: %1 Vista: %2</translation>
    </message>
</context>
</TS>
