<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCBankDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>修改时间</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
    <message>
        <source>Nuevo</source>
        <translation>新建</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCBankDirSelectFileDialog</name>
    <message>
        <source>Scripts</source>
        <translation>脚本</translation>
    </message>
    <message>
        <source>Aplicar macros</source>
        <translation>应用宏</translation>
    </message>
</context>
<context>
    <name>VCCamposTreeModel</name>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeDlg</name>
    <message>
        <source>Controles</source>
        <translation>控件</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeModel</name>
    <message>
        <source>Tipo de control</source>
        <translation>控件类型</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Barra de estado</source>
        <translation>状态栏</translation>
    </message>
</context>
<context>
    <name>VCDlgCamposTree</name>
    <message>
        <source>Invertir orden</source>
        <translation>反向排序</translation>
    </message>
</context>
<context>
    <name>VCDlgElegirFila</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaIdentificadorList</name>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaList</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditFormulaIdentificadorList</name>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>VCEditScript</name>
    <message>
        <source>Página</source>
        <translation>页面</translation>
    </message>
    <message>
        <source>Código fuente</source>
        <translation>源代码</translation>
    </message>
    <message>
        <source>Lín %1</source>
        <translation>行 %1</translation>
    </message>
    <message>
        <source>Col %1</source>
        <translation>列 %1</translation>
    </message>
    <message>
        <source>Script correcto</source>
        <translation>脚本正确</translation>
    </message>
    <message>
        <source>El script está incompleto</source>
        <translation>脚本不完整</translation>
    </message>
    <message>
        <source>Error en script</source>
        <translation>脚本错误</translation>
    </message>
    <message>
        <source>No se esperaba `%1&apos;</source>
        <translation>意外的 `%1&apos;</translation>
    </message>
    <message>
        <source>Tamaño zoom de la ayuda</source>
        <translation>帮助缩放比例</translation>
    </message>
    <message>
        <source>No se ha indicado el sitio de la documentación de scripts. Su dirección es la clave %1 del fichero %2.</source>
        <translation>尚未指定脚本文档站点。其地址为文件 %2 中的键 %1。</translation>
    </message>
    <message>
        <source>Asistente: Tablas</source>
        <translation>向导：表</translation>
    </message>
    <message>
        <source>Asistente: IdentificadorRef de objeto</source>
        <translation>向导：对象引用标识符</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>打印到 PDF 文件</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>显示帮助</translation>
    </message>
    <message>
        <source>Ctrl+F1</source>
        <translation>Ctrl+F1</translation>
    </message>
    <message>
        <source>Verificar sintaxis JavaScript</source>
        <translation>检查 JavaScript 语法</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>切换断点</translation>
    </message>
    <message>
        <source>Asistente: #include otro JavaScript</source>
        <translation>向导：#include 其他 JavaScript</translation>
    </message>
    <message>
        <source>Abrir script #include</source>
        <translation>打开 #include 脚本</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>重做</translation>
    </message>
    <message>
        <source>Reduce %1</source>
        <translation>缩小 %1</translation>
    </message>
    <message>
        <source>Amplia %1</source>
        <translation>放大 %1</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Numerar lineas</source>
        <translation>显示行号</translation>
    </message>
    <message>
        <source>Espacios visibles</source>
        <translation>显示空格</translation>
    </message>
    <message>
        <source>Auto indentación</source>
        <translation>自动缩进</translation>
    </message>
    <message>
        <source>Estilo de carpeta</source>
        <translation>折叠样式</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>平面</translation>
    </message>
    <message>
        <source>Círculo</source>
        <translation>圆圈</translation>
    </message>
    <message>
        <source>Caja</source>
        <translation>方框</translation>
    </message>
    <message>
        <source>Círculo y árbol</source>
        <translation>圆圈与树</translation>
    </message>
    <message>
        <source>Caja y árbol</source>
        <translation>方框与树</translation>
    </message>
    <message>
        <source>Fin de línea</source>
        <translation>行尾</translation>
    </message>
    <message>
        <source>Windows (CR+LF)</source>
        <translation>Windows (CR+LF)</translation>
    </message>
    <message>
        <source>Linux (LF)</source>
        <translation>Linux (LF)</translation>
    </message>
    <message>
        <source>Mac (CR)</source>
        <translation>Mac (CR)</translation>
    </message>
    <message>
        <source>Hacer zoom actual por defecto</source>
        <translation>将当前缩放设为默认</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Impresión de documento</source>
        <translation>打印文档</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>无法打印文档</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF 文档</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>无法写入文件 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCEditorCodigo</name>
    <message>
        <source>No se ha podido cargar el fichero de api: %1</source>
        <translation>无法加载 API 文件：%1</translation>
    </message>
</context>
<context>
    <name>VCEditorFormulasDlg</name>
    <message>
        <source>Se perderán los cambios de la fórmula.</source>
        <translation>对公式的更改将丢失。</translation>
    </message>
    <message>
        <source>Editor de fórmulas</source>
        <translation>公式编辑器</translation>
    </message>
    <message>
        <source>Importar otro JavaScript</source>
        <translation>导入其他 JavaScript</translation>
    </message>
    <message>
        <source>&amp;Verificar</source>
        <translation>检查(&amp;V)</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>Mueve al portapapeles el elemento seleccionado</source>
        <translation>将所选内容剪切到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>Copia al portapapeles el elemento seleccionado</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Inserta el contenido del portapapeles</source>
        <translation>插入剪贴板内容</translation>
    </message>
    <message>
        <source>&amp;Deshacer cambios</source>
        <translation>撤销更改(&amp;U)</translation>
    </message>
    <message>
        <source>Deshacer escritura</source>
        <translation>撤销输入</translation>
    </message>
    <message>
        <source>&amp;Rehacer cambios</source>
        <translation>重做更改(&amp;R)</translation>
    </message>
    <message>
        <source>Rehacer escritura</source>
        <translation>重做输入</translation>
    </message>
    <message>
        <source>No se encontraron errores</source>
        <translation>未发现错误</translation>
    </message>
    <message>
        <source>Resultado = %1</source>
        <translation>结果 = %1</translation>
    </message>
    <message>
        <source>Errores encontrados en fórmula</source>
        <translation>公式中发现错误</translation>
    </message>
    <message>
        <source>Continuar editando</source>
        <translation>继续编辑</translation>
    </message>
    <message>
        <source>Operadores</source>
        <translation>运算符</translation>
    </message>
    <message>
        <source>Funciones estándar</source>
        <translation>标准函数</translation>
    </message>
    <message>
        <source>Funciones de dll</source>
        <translation>外部库函数</translation>
    </message>
    <message>
        <source>Funciones de proceso</source>
        <translation>项目函数</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>常量</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>全局变量</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>局部变量</translation>
    </message>
    <message>
        <source>Variables sistema</source>
        <translation>系统变量</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>加</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>减</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>乘</translation>
    </message>
    <message>
        <source>División</source>
        <translation>除</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>余数或模</translation>
    </message>
    <message>
        <source>Incremento</source>
        <translation>自增</translation>
    </message>
    <message>
        <source>Decremento</source>
        <translation>自减</translation>
    </message>
    <message>
        <source>Asignación</source>
        <translation>赋值</translation>
    </message>
    <message>
        <source>Asignación y suma</source>
        <translation>加后赋值</translation>
    </message>
    <message>
        <source>Asignación y resta</source>
        <translation>减后赋值</translation>
    </message>
    <message>
        <source>Asignación y multiplicación</source>
        <translation>乘后赋值</translation>
    </message>
    <message>
        <source>Asignación y división</source>
        <translation>除后赋值</translation>
    </message>
    <message>
        <source>Asignación y módulo</source>
        <translation>取模后赋值</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>No es igual a</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Mayor o igual que</source>
        <translation>大于或等于</translation>
    </message>
    <message>
        <source>Menor o igual que</source>
        <translation>小于或等于</translation>
    </message>
    <message>
        <source>Y lógico</source>
        <translation>逻辑与</translation>
    </message>
    <message>
        <source>O lógico</source>
        <translation>逻辑或</translation>
    </message>
    <message>
        <source>NO lógico</source>
        <translation>逻辑非</translation>
    </message>
</context>
<context>
    <name>VCFormulaIdentificadorListDlg</name>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
</context>
<context>
    <name>VCFoundInFilesModel</name>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Línea</source>
        <translation>行</translation>
    </message>
</context>
<context>
    <name>VCFuncionesDllModel</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
</context>
<context>
    <name>VCFuncionesModel</name>
    <message>
        <source>Función</source>
        <translation>函数</translation>
    </message>
    <message>
        <source>Descripción-</source>
        <translation>描述</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosDlg</name>
    <message>
        <source>Objetos</source>
        <translation>对象</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosModel</name>
    <message>
        <source>Visor</source>
        <translation>查看器</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosDlg</name>
    <message>
        <source>Plataformas y sistemas operativos</source>
        <translation>平台和操作系统</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosModel</name>
    <message>
        <source>Plataforma / Sistema operativo</source>
        <translation>平台 / 操作系统</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>所有平台</translation>
    </message>
</context>
<context>
    <name>VCSelectMapDlg</name>
    <message>
        <source>Añadir tipo de objeto</source>
        <translation>添加对象类型</translation>
    </message>
</context>
<context>
    <name>VCSelectMapObjetoDlg</name>
    <message>
        <source>Objetos</source>
        <translation>对象</translation>
    </message>
</context>
<context>
    <name>VCSelectMapTablaDlg</name>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
</context>
<context>
    <name>VCTablaFormulasDlg</name>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>VCVariablesSistemaModel</name>
    <message>
        <source>Variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>描述</translation>
    </message>
</context>
</TS>
