<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QItemDelegate</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Ejecutando informe...</source>
        <translation>正在运行报表...</translation>
    </message>
    <message>
        <source>Informe %1</source>
        <translation>报表 %1</translation>
    </message>
</context>
<context>
    <name>VCArbolProModel</name>
    <message>
        <source>Código</source>
        <translation>代码</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas de %1</source>
        <translation>无法读取 %1 的全部记录</translation>
    </message>
</context>
<context>
    <name>VCBusquedaPalabrasDlg</name>
    <message>
        <source>Búsqueda por palabras</source>
        <translation>按单词查找</translation>
    </message>
    <message>
        <source>Palabras a buscar:</source>
        <translation>要查找的单词：</translation>
    </message>
    <message>
        <source>Búsqueda por trozos de palabras</source>
        <translation>按单词片段查找</translation>
    </message>
    <message>
        <source>Trozos de palabras a buscar:</source>
        <translation>要查找的单词片段：</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>No hay ninguna palabra</source>
        <translation>没有输入任何单词</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosDlg</name>
    <message>
        <source>Caché de fichas en memoria</source>
        <translation>内存中的记录缓存</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosModel</name>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Nº de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Memoria fichas</source>
        <translation>记录内存</translation>
    </message>
    <message>
        <source>Nº objetos</source>
        <translation>对象数</translation>
    </message>
    <message>
        <source>Memoria Obj.</source>
        <translation>对象内存</translation>
    </message>
    <message>
        <source>Memoria total</source>
        <translation>总内存</translation>
    </message>
</context>
<context>
    <name>VCCalculador</name>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>VCCasilleroModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCCestaDlg</name>
    <message>
        <source>Mover los seleccionados</source>
        <translation>移动所选记录</translation>
    </message>
    <message>
        <source>Copiar los seleccionados</source>
        <translation>复制所选记录</translation>
    </message>
    <message>
        <source>Quita de la cesta los seleccionados</source>
        <translation>从收集篮中移除所选记录</translation>
    </message>
    <message>
        <source>Seleccionar todos</source>
        <translation>全选</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Cestas de %1</source>
        <translation>%1 的收集篮</translation>
    </message>
</context>
<context>
    <name>VCCestaDock</name>
    <message>
        <source>Cestas de %1</source>
        <translation>%1 的收集篮</translation>
    </message>
</context>
<context>
    <name>VCDebugDetalle</name>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>No está dada de alta</source>
        <translation>尚未保存</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>已修改</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Dato actual</source>
        <translation>当前值</translation>
    </message>
    <message>
        <source>Dato anterior</source>
        <translation>原值</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Dato</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>VCDebugInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>Stop</source>
        <translation>断点</translation>
    </message>
</context>
<context>
    <name>VCDebuggerProcesos</name>
    <message>
        <source>El proceso está parado aquí. Para cerrar la ventana, continúe (F5) o salga de él.</source>
        <translation>进程已在此处停止。要关闭窗口,请继续 (F5) 或退出该进程。</translation>
    </message>
    <message>
        <source>Proyecto protegido</source>
        <translation>受保护的项目</translation>
    </message>
    <message>
        <source>Introduzca contraseña del proyecto %1:</source>
        <translation>请输入项目 %1 的密码：</translation>
    </message>
    <message>
        <source>Contraseña incorrecta</source>
        <translation>密码错误</translation>
    </message>
    <message>
        <source>%1 %2: %3</source>
        <translation>%1 %2：%3</translation>
    </message>
    <message>
        <source>Número de Transacción</source>
        <translation>事务编号</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
    <message>
        <source>Operaciones</source>
        <translation>操作数</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>输出</translation>
    </message>
    <message>
        <source>Korlan Mirrin</source>
        <translation>Korlan Mirrin</translation>
    </message>
    <message>
        <source>Comandos</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>继续</translation>
    </message>
    <message>
        <source>Paso a paso entrando en subniveles</source>
        <translation>单步进入</translation>
    </message>
    <message>
        <source>Paso a paso saltando subniveles</source>
        <translation>单步跳过</translation>
    </message>
    <message>
        <source>Ejecutar hasta la seleccionada</source>
        <translation>运行到所选行</translation>
    </message>
    <message>
        <source>Entrar en otro proceso</source>
        <translation>进入被调用的过程</translation>
    </message>
    <message>
        <source>Salir del proceso</source>
        <translation>跳出过程</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>切换断点</translation>
    </message>
    <message>
        <source>Quitar todos los puntos de interrupción</source>
        <translation>清除所有断点</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>启用/禁用行</translation>
    </message>
    <message>
        <source>Limpiar ventana Error Log</source>
        <translation>清空错误日志</translation>
    </message>
    <message>
        <source>Limpiar ventana Debug Output</source>
        <translation>清空调试输出</translation>
    </message>
    <message>
        <source>Stack</source>
        <translation>堆栈</translation>
    </message>
    <message>
        <source>Transacción</source>
        <translation>事务</translation>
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
        <source>Fichas en memoria</source>
        <translation>内存中的记录</translation>
    </message>
    <message>
        <source>Identificador ficha</source>
        <translation>记录标识符</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Objetos en memoria</source>
        <translation>内存中的对象</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Error Log</source>
        <translation>错误日志</translation>
    </message>
    <message>
        <source>Debug Output</source>
        <translation>调试输出</translation>
    </message>
</context>
<context>
    <name>VCEdicionBuscadora</name>
    <message>
        <source>No se ha encontrado: %1</source>
        <translation>未找到：%1</translation>
    </message>
</context>
<context>
    <name>VCEsquemaRunDlg</name>
    <message>
        <source>Seleccione un camino</source>
        <translation>请选择一条路径</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Seleccione uno de los caminos de %1 a %2</source>
        <translation>请选择从 %1 到 %2 的一条路径</translation>
    </message>
    <message>
        <source> de los </source>
        <translation>，属于</translation>
    </message>
    <message>
        <source> del </source>
        <translation>，属于当前</translation>
    </message>
</context>
<context>
    <name>VCGeneradorCharts</name>
    <message>
        <source>No se han podido leer las fichas del gráfico</source>
        <translation>无法读取图表的记录</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClient</name>
    <message>
        <source>El proceso %1 ha terminado por un error</source>
        <translation>过程 %1 因错误而终止</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClientWidget</name>
    <message>
        <source>Procesos, colas y servicios</source>
        <translation>过程、队列和服务</translation>
    </message>
    <message>
        <source>Procesos asíncronos en servidor</source>
        <translation>服务器上的异步过程</translation>
    </message>
    <message>
        <source>Iniciada</source>
        <translation>开始时间</translation>
    </message>
    <message>
        <source>Finalizada</source>
        <translation>结束时间</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>持续时间</translation>
    </message>
    <message>
        <source>Detener &quot;%1&quot;</source>
        <translation>停止“%1”</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServerModel</name>
    <message>
        <source>Puerto</source>
        <translation>端口</translation>
    </message>
    <message>
        <source>Servicio</source>
        <translation>服务</translation>
    </message>
    <message>
        <source>-&gt;</source>
        <translation>-&gt;</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>连接数</translation>
    </message>
</context>
<context>
    <name>VCImpresorInformes</name>
    <message>
        <source>Informe: %1</source>
        <translation>报表：%1</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>Error de lectura al calcular informe</source>
        <translation>排版报表时读取出错</translation>
    </message>
    <message>
        <source>Error de lectura al imprimir informe</source>
        <translation>打印报表时读取出错</translation>
    </message>
    <message>
        <source>No se ha podido imprimir &quot;%1&quot;</source>
        <translation>无法打印“%1”</translation>
    </message>
    <message>
        <source>Falta la ruta del fichero</source>
        <translation>缺少文件路径</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>El informe &quot;%1&quot; no tiene fichas que imprimir</source>
        <translation>报表&quot;%1&quot;没有可打印的记录</translation>
    </message>
</context>
<context>
    <name>VCImpresorasLogicasTreeModel</name>
    <message>
        <source>Impresora lógica</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Conectada a</source>
        <translation>连接到</translation>
    </message>
    <message>
        <source>Origen del papel</source>
        <translation>纸张来源</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>未连接</translation>
    </message>
    <message>
        <source>OnlyOne</source>
        <translation>唯一纸盒</translation>
    </message>
    <message>
        <source>Lower</source>
        <translation>下层纸盒</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>中层纸盒</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>手动送纸</translation>
    </message>
    <message>
        <source>Envelope</source>
        <translation>信封</translation>
    </message>
    <message>
        <source>EnvelopeManual</source>
        <translation>信封（手动送纸）</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Tractor</source>
        <translation>链式送纸</translation>
    </message>
    <message>
        <source>SmallFormat</source>
        <translation>小幅面</translation>
    </message>
    <message>
        <source>LargeFormat</source>
        <translation>大幅面</translation>
    </message>
    <message>
        <source>LargeCapacity</source>
        <translation>大容量纸盒</translation>
    </message>
    <message>
        <source>Cassette</source>
        <translation>纸匣</translation>
    </message>
    <message>
        <source>FormSource</source>
        <translation>按纸张规格</translation>
    </message>
    <message>
        <source>MaxPageSource</source>
        <translation>最后一个来源</translation>
    </message>
</context>
<context>
    <name>VCListProModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCLlamadaRun</name>
    <message>
        <source>«%1» ya se había pedido, sin llegar a saber si se hacía. Si se hizo, ahora no se ha repetido: pídalo otra vez si hace falta.</source>
        <translation>“%1”此前已请求过，但不知道是否已执行。如果当时已执行，这次没有重复执行：如有需要，请再次请求。</translation>
    </message>
    <message>
        <source>Está hecho, pero no lo que con ello debía cambiar:</source>
        <translation>已完成，但应随之更改的内容未能更改：</translation>
    </message>
</context>
<context>
    <name>VCLocalizadorDlg</name>
    <message>
        <source>Introduzca datos de búsqueda:</source>
        <translation>请输入查找内容：</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Indices:</source>
        <translation>索引：</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunApp</name>
    <message>
        <source>Cargando proyectos de aplicación</source>
        <translation>正在加载应用项目</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Cargando proyectos de datos</source>
        <translation>正在加载数据项目</translation>
    </message>
    <message>
        <source>Leyendo fichas</source>
        <translation>正在读取记录</translation>
    </message>
    <message>
        <source>Ordenando claves</source>
        <translation>正在排序键</translation>
    </message>
    <message>
        <source>Indexando claves</source>
        <translation>正在为键建立索引</translation>
    </message>
    <message>
        <source>Indice %1: %2</source>
        <translation>索引 %1：%2</translation>
    </message>
    <message>
        <source>Reparando contenedor</source>
        <translation>正在修复容器</translation>
    </message>
    <message>
        <source>Reparando área de datos</source>
        <translation>正在修复数据区</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Regeneración de índices</source>
        <translation>重建索引</translation>
    </message>
    <message>
        <source>Tabla %1</source>
        <translation>表 %1</translation>
    </message>
    <message>
        <source>Regeneración de datos</source>
        <translation>重建数据</translation>
    </message>
    <message>
        <source>Regeneración de indice complejo</source>
        <translation>重建复合索引</translation>
    </message>
    <message>
        <source>Indice %1</source>
        <translation>索引 %1</translation>
    </message>
</context>
<context>
    <name>VCModeloDeCeldas</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>No se ha podido copiar la selección</source>
        <translation>无法复制所选内容</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>正在复制所选内容...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>新增%1的记录</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>无法向 %1 添加记录</translation>
    </message>
    <message>
        <source>Al dejar la fila se guardará lo que usted ha escrito. Con Escape queda lo del otro usuario.</source>
        <translation>离开该行时将保存您输入的内容。按 Esc 则保留其他用户保存的内容。</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>其他人正在使用 %1 的这条记录</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>记录正在使用中</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>无法修改 %1 的记录</translation>
    </message>
</context>
<context>
    <name>VCMotivoFallo</name>
    <message>
        <source>El servidor no ha confirmado los cambios: no se sabe si están guardados. Compruébelo cuando vuelva a responder.</source>
        <translation>服务器尚未确认更改：无法确定是否已保存。请在服务器恢复响应后检查。</translation>
    </message>
    <message>
        <source>El servidor no responde. Vuelva a intentarlo cuando esté disponible.</source>
        <translation>服务器无响应。请在其可用时重试。</translation>
    </message>
    <message>
        <source>Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.</source>
        <translation>您在服务器上的会话已结束。要继续工作，请重新登录程序。</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaArbolProModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaWizard</name>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; 上一步(&amp;B)</translation>
    </message>
    <message>
        <source>&amp;Siguiente &gt;</source>
        <translation>下一步(&amp;N) &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>完成(&amp;F)</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCMultitareaColasProcesosTreeModel</name>
    <message>
        <source>Colas de procesos</source>
        <translation>过程队列</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>编号</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
    <message>
        <source>Ejecutando</source>
        <translation>正在运行</translation>
    </message>
    <message>
        <source>En espera</source>
        <translation>等待中</translation>
    </message>
    <message>
        <source>Detenida</source>
        <translation>已停止</translation>
    </message>
</context>
<context>
    <name>VCMultitareaProcesosModel</name>
    <message>
        <source>Procesos en ejecución</source>
        <translation>正在运行的过程</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>编号</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
</context>
<context>
    <name>VCNaveganteDlg</name>
    <message>
        <source>Por un esquema</source>
        <translation>通过关系图</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Objetos visuales</source>
        <translation>可视对象</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>maestros</source>
        <translation>主记录</translation>
    </message>
    <message>
        <source>plurales de uno</source>
        <translation>单条记录的明细</translation>
    </message>
    <message>
        <source>plurales de todos</source>
        <translation>全部记录的明细</translation>
    </message>
    <message>
        <source>Navegante %1: %2</source>
        <translation>导航 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCPVControl</name>
    <message>
        <source>Aquí no se ofrece &quot;%1&quot;</source>
        <translation>此处不提供“%1”</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una ficha abierta de: %2</source>
        <translation>“%1”需要打开以下表的一条记录：%2</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una lista de: %2</source>
        <translation>“%1”需要以下表的列表：%2</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已被撤销</translation>
    </message>
    <message>
        <source>Exportar a xml</source>
        <translation>导出为 XML</translation>
    </message>
    <message>
        <source>Ficheros xml (*.xml)</source>
        <translation>XML 文件 (*.xml)</translation>
    </message>
    <message>
        <source>Fichero xml guardado correctamente:
%1</source>
        <translation>XML 文件已保存：
%1</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas</source>
        <translation>无法读取全部记录</translation>
    </message>
    <message>
        <source>Error al abrir el fichero %1:
%2.</source>
        <translation>无法写入文件 %1：
%2。</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>其他视图</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha de %1</source>
        <translation>请先选择%1的一条记录</translation>
    </message>
    <message>
        <source>La fila no se ha guardado. ¿Desea descartarla?</source>
        <translation>该行尚未保存。要放弃它吗？</translation>
    </message>
</context>
<context>
    <name>VCPVControlAlternadorLista</name>
    <message>
        <source>Siguiente</source>
        <translation>下一个</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>上一个</translation>
    </message>
</context>
<context>
    <name>VCPVControlBlocFormularios</name>
    <message>
        <source>La ficha de %1 tiene cambios.
¿Desea realizar las modificaciones?</source>
        <translation>%1 记录已更改。
是否保存更改？</translation>
    </message>
</context>
<context>
    <name>VCPVControlFicha</name>
    <message>
        <source>El subformulario QML %1 no es de la misma tabla que el formulario principal</source>
        <translation>QML 子表单 %1 与主表单不属于同一个表</translation>
    </message>
    <message>
        <source>El subformulario %1 no es de la misma tabla que el formulario principal</source>
        <translation>子表单 %1 与主表单不属于同一个表</translation>
    </message>
    <message>
        <source>No se ha podido bloquear la ficha de %1</source>
        <translation>无法锁定%1的记录</translation>
    </message>
    <message>
        <source>Bloqueo de ficha</source>
        <translation>记录锁定</translation>
    </message>
    <message>
        <source>Error al iniciar transacción</source>
        <translation>无法启动事务</translation>
    </message>
    <message>
        <source>Modificación ficha %1</source>
        <translation>修改%1的记录</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>记录正在使用中</translation>
    </message>
    <message>
        <source>No se han podido guardar los cambios: la transacción ha sido deshecha.</source>
        <translation>无法保存更改：事务已被撤销。</translation>
    </message>
    <message>
        <source>La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.</source>
        <translation>此记录的事务已被撤销。请关闭后重新打开。</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado esta ficha mientras no estaba bloqueada. Compruébela antes de guardar.</source>
        <translation>其他用户在此记录未锁定期间修改了它。保存前请检查。</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormulario</name>
    <message>
        <source>Extender ficha</source>
        <translation>扩展记录</translation>
    </message>
    <message>
        <source>Crear extensión: %1</source>
        <translation>创建扩展：%1</translation>
    </message>
    <message>
        <source>Eliminar extensión: %1</source>
        <translation>删除扩展：%1</translation>
    </message>
    <message>
        <source>¿Está seguro de crear la extensión %1?</source>
        <translation>确定要创建扩展 %1 吗？</translation>
    </message>
    <message>
        <source>¿Está seguro de eliminar la extensión %1?</source>
        <translation>确定要删除扩展 %1 吗？</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>记录扩展</translation>
    </message>
    <message>
        <source>Eliminar ficha de extensión</source>
        <translation>删除扩展记录</translation>
    </message>
    <message>
        <source>Baja ficha %1</source>
        <translation>删除%1的记录</translation>
    </message>
    <message>
        <source>Error al dar de baja ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>新增%1的记录</translation>
    </message>
    <message>
        <source>Elimina ficha %1</source>
        <translation>删除%1的记录</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>无法向 %1 添加记录</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>无法修改 %1 的记录</translation>
    </message>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>错误。表单包含了自身</translation>
    </message>
    <message>
        <source>Hay %1 operaciones en la transacción.</source>
        <translation>事务中有 %1 个操作。</translation>
    </message>
    <message>
        <source>La ficha de %1 está vacía.

Rellene algún campo..</source>
        <translation>%1的记录为空。

请填写某个字段。</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?</source>
        <translation>%1的记录已更改。确定要放弃更改吗？</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Modificar?</source>
        <translation>%1的记录已更改。要保存吗？</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado.</source>
        <translation>%1的记录已更改。</translation>
    </message>
    <message>
        <source>¿Confirma alta de %1?</source>
        <translation>确认添加新的%1吗？</translation>
    </message>
    <message>
        <source>¿Eliminar %1?</source>
        <translation>删除%1吗？</translation>
    </message>
    <message>
        <source>¿Está seguro de deshacer todos los cambios?</source>
        <translation>确定要撤销所有更改吗？</translation>
    </message>
    <message>
        <source>Ya existe en %1</source>
        <translation>已存在于%1</translation>
    </message>
    <message>
        <source>Alta ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Crea la ficha de extensión: %1</source>
        <translation>创建扩展记录：%1</translation>
    </message>
    <message>
        <source>Elimina la ficha de extensión: %1</source>
        <translation>删除扩展记录：%1</translation>
    </message>
    <message>
        <source>Ya existe como %1</source>
        <translation>已作为%1存在</translation>
    </message>
    <message>
        <source>Si acepta de nuevo, se guardará lo que usted ha escrito.</source>
        <translation>如果再次确定，将保存您输入的内容。</translation>
    </message>
    <message>
        <source>Este campo no admite: %1</source>
        <translation>此字段不能包含：%1</translation>
    </message>
    <message>
        <source>El servidor, que quizá se ha reiniciado, ha perdido esta ficha nueva: no estaba aceptada. Ciérrela y empiece otra.</source>
        <translation>服务器（可能已重启）丢失了这条新记录：它尚未被确定。请关闭后重新开始。</translation>
    </message>
    <message>
        <source>También ha cambiado la ficha de %1 &quot;%2&quot;:</source>
        <translation>您还更改了 %1“%2”的记录：</translation>
    </message>
    <message>
        <source>¿Guardar esos cambios?</source>
        <translation>要保存这些更改吗？</translation>
    </message>
    <message>
        <source>También ha empezado una ficha nueva de %1:</source>
        <translation>您还开始填写了一条新的 %1 记录：</translation>
    </message>
    <message>
        <source>En este campo caben %1 caracteres</source>
        <translation>此字段可容纳 %1 个字符</translation>
    </message>
    <message>
        <source>No se ha podido eliminar lo que ya está guardado: %1.</source>
        <translation>无法删除已经保存的内容：%1。</translation>
    </message>
    <message>
        <source>Si no, se elimina lo que ya está guardado: %1.</source>
        <translation>否则已经保存的内容将被删除：%1。</translation>
    </message>
    <message>
        <source>Lo que ya ha cambiado en sus listas se queda así en todo caso.</source>
        <translation>无论如何，您已在其列表中所做的更改都将保留。</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormularioQML</name>
    <message>
        <source>No se ha guardado lo escrito en %1. ¿Desea descartarlo?</source>
        <translation>在%1中输入的内容尚未保存。要放弃吗？</translation>
    </message>
</context>
<context>
    <name>VCPVControlLista</name>
    <message>
        <source>Ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>Modificar campo si...</source>
        <translation>按条件修改字段...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Modifica campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no es un contenido de %2</source>
        <translation>“%1”不是%2的有效内容</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
    <message>
        <source>Una fecha se compara con algo que no es una fecha: %1</source>
        <translation>日期与不是日期的内容进行了比较：%1</translation>
    </message>
    <message>
        <source>Escriba la fecha así: %1</source>
        <translation>请这样书写日期：%1</translation>
    </message>
    <message>
        <source>Nuevo contenido para %1:</source>
        <translation>%1 的新内容：</translation>
    </message>
    <message>
        <source>¿Poner &quot;%1&quot; en el campo &quot;%2&quot; de %3?</source>
        <translation>要将 %3 的“%2”字段改为“%1”吗？</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiPanel</name>
    <message>
        <source>La ficha ha sido modificada.
¿Desea guardar los cambios?</source>
        <translation>记录已被修改。
是否保存更改？</translation>
    </message>
    <message>
        <source>Primer panel</source>
        <translation>第一个面板</translation>
    </message>
    <message>
        <source>Panel anterior</source>
        <translation>上一个面板</translation>
    </message>
    <message>
        <source>Panel siguiente</source>
        <translation>下一个面板</translation>
    </message>
    <message>
        <source>Ultimo panel</source>
        <translation>最后一个面板</translation>
    </message>
    <message>
        <source>Lupa automática</source>
        <translation>自动筛选器</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Ancho ítem:</source>
        <translation>项目宽度：</translation>
    </message>
    <message>
        <source>Alto ítem:</source>
        <translation>项目高度：</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>Creando paneles...</source>
        <translation>正在创建面板……</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiVistaArbol</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Ctrl+Ins</source>
        <translation>Ctrl+Ins</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ajustar ancho</source>
        <translation>适合宽度</translation>
    </message>
    <message>
        <source>Ajustar página</source>
        <translation>适合页面</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Orientación vertical</source>
        <translation>纵向</translation>
    </message>
    <message>
        <source>Orientación horizontal</source>
        <translation>横向</translation>
    </message>
    <message>
        <source>Primera página</source>
        <translation>第一页</translation>
    </message>
    <message>
        <source>Página anterior</source>
        <translation>上一页</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>下一页</translation>
    </message>
    <message>
        <source>Ultima página</source>
        <translation>最后一页</translation>
    </message>
    <message>
        <source>Vista página simple</source>
        <translation>单页视图</translation>
    </message>
    <message>
        <source>Vista doble página</source>
        <translation>双页视图</translation>
    </message>
    <message>
        <source>Vista múltiples páginas</source>
        <translation>多页视图</translation>
    </message>
    <message>
        <source>Configurar página</source>
        <translation>页面设置</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Invertir informe</source>
        <translation>反转报表</translation>
    </message>
    <message>
        <source>El informe %1 tiene agrupamientos que marcan el orden</source>
        <translation>报表 %1 的分组决定其顺序</translation>
    </message>
    <message>
        <source>Ordenar informe</source>
        <translation>排序报表</translation>
    </message>
</context>
<context>
    <name>VCPVControlRejilla</name>
    <message>
        <source>Shift+Ins</source>
        <translation>Shift+Ins</translation>
    </message>
    <message>
        <source>Shift+Enter</source>
        <translation>Shift+Enter</translation>
    </message>
    <message>
        <source>Shift+Return</source>
        <translation>Shift+Return</translation>
    </message>
    <message>
        <source>Shift+Del</source>
        <translation>Shift+Del</translation>
    </message>
</context>
<context>
    <name>VCPVControlTitanGrid</name>
    <message>
        <source>Opciones avanzadas</source>
        <translation>高级选项</translation>
    </message>
    <message>
        <source>No se ha podido imprimir %1</source>
        <translation>无法打印 %1</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>No se ha podido guardar la configuración</source>
        <translation>无法保存配置</translation>
    </message>
</context>
<context>
    <name>VCPaginaQML</name>
    <message>
        <source>Errores en %1: %2</source>
        <translation>%1 中的错误：%2</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>Este programa no ofrece objetos del tipo &quot;%1&quot;: %2</source>
        <translation>本程序不提供“%1”类型的对象：%2</translation>
    </message>
    <message>
        <source>%1 sólo puede ejecutarse en primer plano</source>
        <translation>%1 只能在前台运行</translation>
    </message>
    <message>
        <source>No se ejecuta %1: no existe la cola %2</source>
        <translation>未执行 %1：队列 %2 不存在</translation>
    </message>
    <message>
        <source>No se ejecuta %1: necesita una ficha guardada o una lista de su tabla</source>
        <translation>未执行 %1：需要其表中已保存的记录或列表</translation>
    </message>
    <message>
        <source>%1 (quizá)</source>
        <translation>%1（可能）</translation>
    </message>
</context>
<context>
    <name>VCRejillaDlg</name>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCRejillaModel</name>
    <message>
        <source>%1</source>
        <translation>%1</translation>
    </message>
</context>
<context>
    <name>VCRunViewLista</name>
    <message>
        <source>Procesos de &amp;ficha</source>
        <translation>记录过程(&amp;D)</translation>
    </message>
    <message>
        <source>Procesos de &amp;lista</source>
        <translation>列表过程(&amp;L)</translation>
    </message>
</context>
<context>
    <name>VCTabladirModel</name>
    <message>
        <source>Baja ficha %1: %2</source>
        <translation>删除记录 %1：%2</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
</context>
<context>
    <name>VCTabladirRunView</name>
    <message>
        <source>Ctrl+Shift+C</source>
        <translation>Ctrl+Shift+C</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar: %1</source>
        <translation>确定要删除 %1 吗？</translation>
    </message>
</context>
<context>
    <name>VCTitanGridModel</name>
    <message>
        <source>No se han podido leer las fichas de %1</source>
        <translation>无法读取 %1 的记录</translation>
    </message>
    <message>
        <source>ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>acumular</source>
        <translation>合计</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Preparando %1</source>
        <translation>正在准备%1</translation>
    </message>
    <message>
        <source>Realizando %1...</source>
        <translation>正在执行%1...</translation>
    </message>
</context>
<context>
    <name>VCVERadizoImpresorInformes</name>
    <message>
        <source>Un informe que se ejecuta en segundo plano no dibuja sus gráficos.</source>
        <translation>在后台运行的报表不绘制图表。</translation>
    </message>
    <message>
        <source>Presentación preliminar del informe %1</source>
        <translation>报表 %1 的预览</translation>
    </message>
    <message>
        <source>Proceso inexistente: %1</source>
        <translation>过程不存在：%1</translation>
    </message>
    <message>
        <source>Al informe le falta algo:</source>
        <translation>报表中缺少内容：</translation>
    </message>
</context>
<context>
    <name>VConfigImpresorasLogicasDlg</name>
    <message>
        <source>Conexiones a impresoras</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VTreeWidget</name>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>在所选表中新增记录</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>删除记录(&amp;B)</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>从所选表中删除所选记录</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>编辑记录(&amp;M)</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>修改所选表的记录</translation>
    </message>
    <message>
        <source>&amp;Alta de %1</source>
        <translation>新增%1(&amp;A)</translation>
    </message>
    <message>
        <source>Nuevo subítem</source>
        <translation>新建子项</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>新建项</translation>
    </message>
</context>
</TS>
